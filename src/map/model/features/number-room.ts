import { type MapCoordinate, projectMapCoordinateToWorld } from "../../../contracts/map/projection";
import { zoomOfScale } from "../geo/viewport";

/** In pixels, between two dots that both show their numbers. */
const ROOM = 8.5;
/** Beyond the highest zoom. */
const NO_ZOOM = 24;

/**
 * The whole zoom, as the engine sorts letters out, from which a stop shows its number in its dot. From
 * further away, and at a second visit for ever, others lie on top of it.
 */
export function findNumberZoom(stop: MapCoordinate, above: readonly MapCoordinate[]): number {
  const [x, y] = projectMapCoordinateToWorld(stop);
  const zooms = above.map((other) => {
    const [otherX, otherY] = projectMapCoordinateToWorld(other);
    return Math.ceil(zoomOfScale(ROOM / Math.hypot(x - otherX, y - otherY)));
  });
  return Math.min(Math.max(0, ...zooms), NO_ZOOM);
}
