import type { DictionarySubject } from "../../../contracts/dictionary-subject";
import { getScripturePassage } from "../../../repositories/scripture/scripture-passages";
import type { TransclusionItem } from "../../../ui/verse-cards/types";

type SubjectWithPassages = Pick<DictionarySubject, "id" | "keyPassages">;

export function createLoadingPassageItems(subject: SubjectWithPassages): TransclusionItem[] {
  return subject.keyPassages.map(({ osisStart, osisEnd, label }, index) => ({
    id: [subject.id, osisStart, osisEnd, index].join(":"),
    reference: label,
    translationLabel: "BSB",
    status: "loading",
  }));
}

/** A passage that cannot be read says so on its own card. */
export function readPassageItems(subject: SubjectWithPassages): Promise<TransclusionItem[]> {
  return Promise.all(createLoadingPassageItems(subject).map(readItem));
}

async function readItem(item: TransclusionItem): Promise<TransclusionItem> {
  const passage = await getScripturePassage(item.reference).catch((error: unknown) => {
    console.warn("[dictionary-subject] a key passage could not be read:", error);
    return null;
  });
  if (!passage) return { ...item, status: "error", message: "Passage unavailable." };
  return { ...item, status: "ready", text: passage.text, verses: passage.verses };
}
