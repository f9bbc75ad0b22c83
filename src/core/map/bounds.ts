import type { MapBounds, MapCoordinate } from "../../contracts/map/projection";
import { boxOf } from "./ring";

/** The smallest box around the coordinates; `null` without any. */
export function buildBoundsFromCoordinates(
  coordinates: readonly MapCoordinate[],
): MapBounds | null {
  if (coordinates.length === 0) return null;
  const [west, south, east, north] = boxOf(coordinates);
  return [
    [west, south],
    [east, north],
  ];
}
