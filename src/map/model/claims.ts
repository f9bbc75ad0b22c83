import { clamp } from "../../core/clamp";

// What keeps a map from fighting the person who uses it. Times are those of `monotonicNow`.

export interface WorldAutoFitSuppression {
  readonly reason: string;
  readonly until: number;
}

/** So long after a touch on a control, the same touch is no press on the map beneath. */
const WORLD_MAP_GESTURE_CLAIM_MS = 500;
/** So long after a focus the map does not fit itself: a selection also brings new content. */
const WORLD_AUTO_FIT_SUPPRESSION_MS = 900;

export function claimWorldMapGestureUntil(now: number): number {
  return now + WORLD_MAP_GESTURE_CLAIM_MS;
}

export function isWorldMapPressSuppressed(until: number | null, now: number): boolean {
  return until !== null && now < until;
}

export function claimWorldAutoFitSuppression(reason: string, now: number): WorldAutoFitSuppression {
  return { reason, until: now + WORLD_AUTO_FIT_SUPPRESSION_MS };
}

/** The claim's reason for as long as it holds. */
export function getWorldAutoFitSuppression(
  claim: WorldAutoFitSuppression | null,
  now: number,
): string | null {
  return claim && now < claim.until ? claim.reason : null;
}

export function resolveWorldTraceWaypointFocusIndex(
  index: number | null,
  count: number,
): number | null {
  return index === null || count <= 0 ? null : clamp(index, 0, count - 1);
}
