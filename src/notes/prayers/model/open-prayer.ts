import type { Prayer } from "../../../storage/prayers/prayer";
import { getPrayerById } from "../../../storage/prayers/prayers";
import { readWithUnsavedWords } from "../../writing/model/autosave";

/** As it was last typed, also when that could not be stored. */
export async function openPrayer(id: string): Promise<Prayer | null> {
  const found = await readWithUnsavedWords(id, getPrayerById);
  if (found?.unsaved?.kind !== "prayer") return found?.stored ?? null;
  const { subject, body, points } = found.unsaved;
  return { ...found.stored, subject, body, points };
}
