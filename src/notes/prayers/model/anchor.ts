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

/** For a screen that was left with a verse still being typed. What names none is dropped. */
export async function keepTypedVerse(prayerId: string, typed: string): Promise<void> {
  // A new prayer without words would be cleared away before its verse is found.
  const close = registerOpenPrayer(prayerId);
  try {
    const anchor = await resolvePrayerAnchor(typed.trim());
    if (anchor || !typed.trim()) await setPrayerAnchor(prayerId, anchor);
  } finally {
    close();
  }
  await deletePrayerUnlessOpen(prayerId);
}
