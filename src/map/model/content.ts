import { DEFAULT_MAP_BASEMAP_BOUNDS } from "../../contracts/map/basemap-region";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapBounds } from "../../contracts/map/projection";
import type { MapRoutePayload } from "../../contracts/map/route";
import type { MapSurfaceOverlayBundle } from "../../contracts/map/surface";
import type { MapTrace, MapTraceLabel } from "../../contracts/map/trace";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import { buildBoundsFromCoordinates } from "../../core/map/bounds";
import { flattenOverlayShapeCoordinates } from "./features/overlays";

/** What stands on the ground. */
export interface MapContent {
  readonly traces: readonly MapTrace[];
  readonly waypoints: readonly MapTracePayloadWaypoint[];
  readonly labels: readonly MapTraceLabel[];
  readonly features: readonly MapGeographyFeature[];
  readonly overlay: MapSurfaceOverlayBundle | null;
  readonly routes: readonly MapRoutePayload[];
}

export interface MapSelection {
  readonly selectedFeatureId: string | null;
  readonly selectedOverlayPointId: string | null;
  readonly selectedRouteId: string | null;
  readonly focusedWaypointId: string | null;
}

export const NO_CONTENT: MapContent = {
  traces: [],
  waypoints: [],
  labels: [],
  features: [],
  overlay: null,
  routes: [],
};

/** Routes are left out: the Atlas always has all of them. */
export function buildMapContentBounds({
  traces,
  waypoints,
  features,
  overlay,
}: Omit<MapContent, "labels" | "routes">): MapBounds {
  const { points = [], lines = [], ambientLines = [], shapes = [] } = overlay ?? {};
  const corners = [
    ...traces.flatMap((trace) => trace.defaultBounds),
    ...[...waypoints, ...points].map(({ coordinate }) => coordinate),
    ...features.flatMap((feature) => feature.bounds ?? [feature.representativePoint]),
    ...[...lines, ...ambientLines].flatMap((line) => line.coordinates),
    ...shapes.flatMap(flattenOverlayShapeCoordinates),
  ];
  return buildBoundsFromCoordinates(corners) ?? DEFAULT_MAP_BASEMAP_BOUNDS;
}
