import type { WorldEntityRef } from "../../contracts/world/entity-ref";
import { hashToFraction } from "./seeded-random";

/** Fewer give too little to read for a suggestion. */
const LEAST_CHAPTERS = 4;
const ALMOST_ONE = 0.999999;

/** "2025-03-05", by the local calendar. */
export function resolveWorldFeaturedDayKey(date: Date): string {
  const pad = (part: number) => String(part).padStart(2, "0");
  return `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

export const worldFeaturedSeedFraction = hashToFraction;

/** The same all day for one way of looking at the list. */
export function resolveWorldFeaturedFraction(seedKey: string, date: Date): number {
  return worldFeaturedSeedFraction(`${resolveWorldFeaturedDayKey(date)}:${seedKey}`);
}

export function selectWorldFeaturedEntity(
  rows: readonly { readonly entity: WorldEntityRef }[],
  fraction: number,
): WorldEntityRef | null {
  const wellTold = rows.filter(({ entity }) => (entity.counts.chapters ?? 0) >= LEAST_CHAPTERS);
  const eligible = wellTold.length > 0 ? wellTold : rows;
  return (
    eligible[Math.floor(Math.min(Math.max(fraction, 0), ALMOST_ONE) * eligible.length)]?.entity ??
    null
  );
}
