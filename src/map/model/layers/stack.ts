import type { MapTerrainMode, ReliefSet } from "../../../contracts/map/terrain";
import type { MapLayer, MapScene, MapSource } from "../../../platform/map/types";
import { getReliefTileJsonUrl, WORLD_RELIEF_TILE_SIZE, WORLD_WATER_URL } from "../terrain";
import { GLYPH_FONT_DEFAULT, GLYPH_FONT_ITALIC, GLYPH_FONT_PLACE } from "./expressions";
import { buildGroundLayers } from "./ground";
import { AREA_LAYERS, PLACE_LAYERS } from "./places";
import { TRACE_LAYERS, WAYPOINT_LAYERS } from "./traces";

/** Every source is always there, empty when it has nothing: a query of a missing layer finds nothing at all. */
export type MapCollections = Readonly<
  Record<
    "basemap" | "habitation" | "houses" | "areas" | "places" | "traces" | "waypoints" | "labels",
    object
  >
>;

const FONTS = [
  `1em ${GLYPH_FONT_DEFAULT}`,
  `1em ${GLYPH_FONT_PLACE}`,
  `italic 1em ${GLYPH_FONT_ITALIC}`,
];

/** The lowest first. */
export function buildLayerStack(mode: MapTerrainMode, sets: readonly ReliefSet[]): MapLayer[] {
  return [
    ...buildGroundLayers(mode, sets),
    ...AREA_LAYERS,
    ...TRACE_LAYERS,
    ...PLACE_LAYERS,
    ...WAYPOINT_LAYERS,
  ];
}

export function buildScene(
  layers: readonly MapLayer[],
  sets: readonly ReliefSet[],
  collections: MapCollections,
): MapScene {
  const sources: Record<string, MapSource> = { water: { type: "geojson", data: WORLD_WATER_URL } };
  for (const set of sets) {
    const url = getReliefTileJsonUrl(set);
    sources[set] = { type: "raster", url, tileSize: WORLD_RELIEF_TILE_SIZE };
  }
  for (const [id, data] of Object.entries(collections)) sources[id] = { type: "geojson", data };
  return { sources, layers, fonts: FONTS };
}
