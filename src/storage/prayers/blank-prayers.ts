import { softDeleteLocalAnnotations } from "../annotations/annotation-writes";
import { isBlankPrayer } from "./prayer";
import { listPrayers } from "./prayers";

const openPrayers = new Set<{ readonly prayerId: string }>();

/** For the screen on which a prayer is written. Returns its end. */
export function registerOpenPrayer(prayerId: string): () => void {
  const prayer = { prayerId };
  openPrayers.add(prayer);
  return () => void openPrayers.delete(prayer);
}

/** A page that is closed on a new prayer has no chance to delete it. */
export async function deleteBlankPrayers(): Promise<void> {
  const startedAt = new Date().toISOString();
  const prayers = await listPrayers();
  const openIds = new Set([...openPrayers].map(({ prayerId }) => prayerId));
  const abandoned = prayers.filter(
    (prayer) => isBlankPrayer(prayer) && !openIds.has(prayer.id) && prayer.createdAt <= startedAt,
  );
  await softDeleteLocalAnnotations(abandoned.map(({ id }) => id));
}
