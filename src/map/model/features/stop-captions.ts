import type { MapCoordinate } from "../../../contracts/map/projection";
import { getMapCoordinateDistanceKm } from "../../../core/map/distance";

// The anchor of a journey is its focused stop, or else its first.

const KM_PER_MILE = 1.609344;

/** The second line of a stop's name: how far it lies from the anchor, and a few words. */
export function describeStop(
  anchor: MapCoordinate | undefined,
  stop: MapCoordinate,
  text: string,
): string {
  const miles = Math.round(getMapCoordinateDistanceKm(anchor ?? stop, stop) / KM_PER_MILE);
  // No distance to where one stands.
  return miles > 0 ? `${miles} mi · ${text}` : text;
}

/** Ask it of each stop in turn. A town that is visited twice is named once: by the anchor, or first visit. */
export function createRevisitTest(
  anchor: MapCoordinate | undefined,
): (stop: MapCoordinate, isAnchor: boolean) => boolean {
  const named = new Set([anchor?.join()]);
  return (stop, isAnchor) => {
    const isNamed = named.has(stop.join());
    named.add(stop.join());
    return isNamed && !isAnchor;
  };
}
