import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";

/**
 * The address of the verse that tells of a stop. Null where a journey only sets out from it, and the verse
 * is that of the next stop.
 */
export function getStopVerse({
  verseLabel,
  verseQuote,
  confidence,
}: Pick<MapTracePayloadWaypoint, "verseLabel" | "verseQuote" | "confidence">): string | null {
  return verseQuote || confidence !== "inferred" ? verseLabel : null;
}
