import type { Prayer } from "../../../storage/prayers/prayer";
import { getPrayerById } from "../../../storage/prayers/prayers";
import { readWithUnsavedWords } from "../../writing/model/autosave";

/** On its screen. */
export interface OpenPrayer extends Prayer {
  /** What its reference line names before it is confirmed. Null once it names none. */
  readonly typedVerse?: string | null;
}

/** As it was last typed, also when that could not be stored. */
export async function openPrayer(id: string): Promise<OpenPrayer | null> {
  const found = await readWithUnsavedWords(id, getPrayerById);
  if (found?.unsaved?.kind !== "prayer") return found?.stored ?? null;
  const { subject, body, points, typedVerse = null } = found.unsaved;
  return withTypedVerse({ ...found.stored, subject, body, points }, typedVerse);
}

export function withTypedVerse(prayer: OpenPrayer, typedVerse: string | null): OpenPrayer {
  if (!typedVerse) return { ...prayer, typedVerse };
  const anchor = { reference: typedVerse, scriptureRef: null, text: typedVerse };
  return { ...prayer, typedVerse, anchor };
}
