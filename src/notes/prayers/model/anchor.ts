import { parseReference } from "../../../core/references";
import { getScripturePassage } from "../../../repositories/scripture/scripture-passages";
import { deletePrayerUnlessOpen, registerOpenPrayer } from "../../../storage/prayers/blank-prayers";
import { type NewPrayerAnchor, setPrayerAnchor } from "../../../storage/prayers/prayers";

/** Null for a text that names no verse. A verse that does not exist is kept, without words. */
export async function resolvePrayerAnchor(typed: string): Promise<NewPrayerAnchor | null> {
  const reference = parseReference(typed)?.fullRef;
  if (!reference) return null;
  const verses = (await getScripturePassage(reference))?.verses ?? [];
  const text = verses.map((verse) => verse.text).join(" ");
  return { reference, text: text.trim() || null };
}

/**
 * At once without its words, which take a moment to find: the page may be about to close. What names no
 * verse is not written.
 */
export async function writeTypedVerse(
  typed: string,
  write: (anchor: NewPrayerAnchor | null) => Promise<unknown>,
): Promise<void> {
  const reference = parseReference(typed.trim())?.fullRef;
  if (!reference && typed.trim()) return;
  await write(reference ? { reference } : null);
  const anchor = await resolvePrayerAnchor(typed.trim());
  if (anchor?.text) await write(anchor);
}

/** For a screen that was left with a verse still being typed. */
export async function keepTypedVerse(prayerId: string, typed: string): Promise<void> {
  // A new prayer without words would be cleared away before its verse is found.
  const close = registerOpenPrayer(prayerId);
  try {
    await writeTypedVerse(typed, (anchor) => setPrayerAnchor(prayerId, anchor));
  } finally {
    close();
  }
  await deletePrayerUnlessOpen(prayerId);
}
