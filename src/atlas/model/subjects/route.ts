import type { MapCoordinate } from "../../../contracts/map/projection";
import type { MapRoutePayload } from "../../../contracts/map/route";
import { dedupeByKey } from "../../../core/group";
import { describeRouteMovementStop } from "../../../core/map/movement-stops";
import { keepStatedStops } from "../../../core/map/route-anchors";
import { routePresentation } from "../../../core/map/route-presentation";
import type { ThreadPlace } from "../../../map/model/objects/thread-orders";
import {
  type CanonicalRouteDetail,
  getCanonicalRouteDetailSync,
} from "../../../repositories/map/routes";
import { NO_WALK, type WalkStep, walkStops } from "../walk";
import type { ThreadStep } from "./thread";

interface RouteStep extends ThreadStep {
  readonly why: string;
}

export interface RouteSubject {
  readonly kind: "route";
  readonly routeId: string;
  readonly detail: CanonicalRouteDetail | null;
  /** Those that a source states, whether or not they have an order. */
  readonly stops: readonly WalkStep[];
  readonly walk: readonly WalkStep[];
  /** The places that its verses name, for a route that cannot be walked. */
  readonly thread: readonly RouteStep[];
  readonly places: readonly ThreadPlace[];
}

export function readRouteSubject(
  routeId: string,
  routes: readonly MapRoutePayload[],
): RouteSubject {
  const payload = routes.find(({ route }) => route.id === routeId);
  const detail = payload ? getCanonicalRouteDetailSync(payload) : null;
  const presentation = payload && routePresentation(payload.route);
  const waypoints = detail?.wrappedJourney?.waypoints ?? [];
  const stops = walkStops(keepStatedStops(payload?.stops), waypoints);
  const walk = presentation === "ordered" ? stops : NO_WALK;
  const named = (detail?.movements?.stops ?? []).filter(isLocated).map((stop) => ({
    ...stop,
    id: stop.key,
    why: describeRouteMovementStop(stop),
  }));
  const places: readonly ThreadPlace[] =
    named.length === 0 && presentation === "scattered"
      ? (detail?.subject?.places ?? []).filter(isLocated)
      : dedupeByKey(named, ({ placeId }) => placeId);
  const thread = walk.length > 0 ? [] : named;
  return { kind: "route", routeId, detail, stops, walk, thread, places };
}

function isLocated<Place extends { readonly coordinate: MapCoordinate | null }>(
  place: Place,
): place is Place & { readonly coordinate: MapCoordinate } {
  return place.coordinate !== null;
}
