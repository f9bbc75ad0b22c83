import type { MapTerrainMode } from "../../../contracts/map/terrain";
import type { MapLayer } from "../../../platform/map/types";
import type { TileSets } from "../tile-sets";
import { buildGroundLayers } from "./ground";
import { OVERLAY_AREA_LAYERS, OVERLAY_POINT_LAYERS } from "./overlays";
import { ATLAS_MARK_LAYERS, buildAreaLayers, buildPlaceLayers } from "./places";
import { buildRouteLayers } from "./routes";
import { buildRouteStopLayers, TRACE_LAYERS, WAYPOINT_LAYERS } from "./traces";

/** The lowest first. All maps of a build have the same layers, in the same order. */
export function buildLayerStack(
  terrainMode: MapTerrainMode,
  tiles: TileSets,
  isPreview: boolean,
  isAtlas: boolean,
): MapLayer[] {
  return [
    ...buildGroundLayers(terrainMode, tiles),
    ...buildRouteLayers(isPreview),
    ...ATLAS_MARK_LAYERS,
    ...buildAreaLayers(isAtlas),
    ...OVERLAY_AREA_LAYERS,
    ...TRACE_LAYERS,
    ...buildPlaceLayers(isAtlas),
    ...OVERLAY_POINT_LAYERS,
    ...WAYPOINT_LAYERS,
    ...buildRouteStopLayers(isPreview),
  ];
}
