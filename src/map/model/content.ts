import { DEFAULT_MAP_BASEMAP_BOUNDS } from "../../contracts/map/basemap-region";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapBounds } from "../../contracts/map/projection";
import type { MapTrace, MapTraceLabel } from "../../contracts/map/trace";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import { buildBoundsFromCoordinates } from "../../core/map/bounds";

/** What stands on the ground. Keep the lists' identity: a new list is sent to the engine again. */
export interface MapContent {
  readonly traces: readonly MapTrace[];
  readonly waypoints: readonly MapTracePayloadWaypoint[];
  readonly labels: readonly MapTraceLabel[];
  readonly features: readonly MapGeographyFeature[];
}

export const NO_CONTENT: MapContent = { traces: [], waypoints: [], labels: [], features: [] };

export function buildMapContentBounds({ traces, waypoints, features }: MapContent): MapBounds {
  const corners = [
    ...traces.flatMap((trace) => trace.defaultBounds),
    ...waypoints.map((waypoint) => waypoint.coordinate),
    ...features.flatMap((feature) => feature.bounds ?? [feature.representativePoint]),
  ];
  return buildBoundsFromCoordinates(corners) ?? DEFAULT_MAP_BASEMAP_BOUNDS;
}
