import { parseReference } from "../../../core/references";
import { getScripturePassage } from "../../../repositories/scripture/scripture-passages";
import {
  type NewPrayerAnchor,
  setPrayerAnchor,
  setPrayerAnchorText,
} from "../../../storage/prayers/prayers";

/** Null for a text that names no verse. A verse that does not exist is kept, without words. */
export async function resolvePrayerAnchor(typed: string): Promise<NewPrayerAnchor | null> {
  const reference = parseReference(typed)?.fullRef;
  if (!reference) return null;
  const verses = (await getScripturePassage(reference))?.verses ?? [];
  const text = verses.map((verse) => verse.text).join(" ");
  return { reference, text: text.trim() || null };
}

/** At once without its words, which take a moment to find: the page may be about to close. */
export async function storeTypedVerse(prayerId: string, reference: string): Promise<void> {
  await setPrayerAnchor(prayerId, { reference });
  const text = (await resolvePrayerAnchor(reference))?.text;
  if (text) await setPrayerAnchorText(prayerId, { reference, text });
}
