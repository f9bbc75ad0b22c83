import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapCoordinate } from "../../contracts/map/projection";
import type { MapRouteStop } from "../../contracts/map/route";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";

/** One stop of a person's journey or of an ordered route. */
export interface WalkStep {
  readonly id: string;
  readonly title: string;
  readonly coordinate: MapCoordinate;
  readonly placeId: string | null;
  /** Marked on the map while the walk stands here. */
  readonly featureId: string | null;
  /** Null on a route, whose stops have no verses of their own. */
  readonly waypoint: MapTracePayloadWaypoint | null;
}

export const NO_WALK: readonly WalkStep[] = [];

export function walkJourney(
  waypoints: readonly MapTracePayloadWaypoint[],
  features: readonly MapGeographyFeature[],
): WalkStep[] {
  const plain = (text: string) => text.trim().toLowerCase();
  return waypoints.map((waypoint) => {
    const { id, name, coordinate, placeId = null, acaiPlaceId } = waypoint;
    const feature = features.find(
      ({ linkedPlaceId, title }) =>
        (acaiPlaceId && linkedPlaceId === acaiPlaceId) || plain(title) === plain(name),
    );
    return { id, title: name, coordinate, placeId, featureId: feature?.id ?? null, waypoint };
  });
}

export function walkStops(stops: readonly MapRouteStop[]): WalkStep[] {
  return stops.map(({ id, primaryPoint: { title, coordinate, linkedPlaceId = null } }) => ({
    id,
    title,
    coordinate,
    placeId: linkedPlaceId,
    featureId: null,
    waypoint: null,
  }));
}
