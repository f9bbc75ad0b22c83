import type { TranslationPassageResponse } from "../../contracts/translation-messages";
import type { PassageVerseLine } from "../passage-text";
import { parseReference } from "../references";
import { fetchTranslationPassage } from "../server/content-server";
import { coreScripture } from "./core-scripture";
import { createReadAlongClient, type ReadAlongOptions, type ReadAlongOrigin } from "./read-along";

interface PassageContent {
  readonly reference: string;
  readonly text: string;
  readonly verses?: readonly PassageVerseLine[];
}

export interface ReadAlongTranslationPassage extends PassageContent, ReadAlongOrigin {}

/** What is kept of a reply: its word alignments are left out. */
type PassageText = Omit<TranslationPassageResponse, "source">;

const passages = createReadAlongClient({
  cachePrefix: "translation-passage-cache:",
  warnings: {
    fallback: "falling back for",
    refresh: "background passage refresh failed for",
    prefetch: "passage prefetch failed for",
    keep: "passage could not be kept for",
  },
  describe: (reference: string) => reference,
  keyOf: (reference) => (parseReference(reference)?.fullRef ?? reference.trim()).toLowerCase(),
  targetOf: ({ reference }) => reference,
  async fetchText(reference, translation, intent, server): Promise<PassageText> {
    const request = { translation, reference, intent };
    const { source: _, verses, ...text } = await fetchTranslationPassage(request, server);
    if (!verses) return text;
    return { ...text, verses: verses.map((verse) => ({ verse: verse.verse, text: verse.text })) };
  },
  contentOf({ reference, text, verses }: PassageText): PassageContent {
    const place = parseReference(reference);
    if (!verses || !place) return { reference, text };
    const { book, chapter } = place;
    const lines = verses.map((verse) => ({
      book,
      chapter,
      verse: verse.verse,
      label: String(verse.verse),
      text: verse.text,
    }));
    return { reference, text, verses: lines };
  },
  async readCore(reference): Promise<PassageContent> {
    const passage = await coreScripture.get().getScripturePassage(reference);
    if (!passage) throw new Error(`Passage unavailable: ${reference}`);
    return { reference: passage.reference, text: passage.text, verses: passage.verses };
  },
});

export function getReadAlongTranslationPassage(
  reference: string,
  translation: string,
  options?: ReadAlongOptions,
): Promise<ReadAlongTranslationPassage> {
  return passages.read(reference, translation, options);
}

export const prefetchReadAlongTranslationPassage = passages.prefetch;
export const purgeTranslationPassageCache = passages.purge;
export const clearTranslationPassageCache = passages.clear;
