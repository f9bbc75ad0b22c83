import type { PrayerPoint } from "../../../contracts/annotation";
import { createLocalId } from "../../../storage/records/local-id";

type Points = readonly PrayerPoint[];

/** The blank last point is where the next one is typed; it is never stored. */
export function withTrailingBlank(points: Points): PrayerPoint[] {
  if (points.at(-1)?.text.trim() === "") return [...points];
  return [...points, { id: createLocalId("point"), text: "", answeredAt: null }];
}

export function revisePoint(points: Points, id: string, fields: Partial<PrayerPoint>): Points {
  return withTrailingBlank(points.map((one) => (one.id === id ? { ...one, ...fields } : one)));
}
