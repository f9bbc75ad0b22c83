import type { MapBounds } from "../../contracts/map/projection";
import type { MapTerrainMode, ReliefSet } from "../../contracts/map/terrain";

export const DEFAULT_WORLD_TERRAIN_MANIFEST_URL = "/terrain/manifest.json";
export const WORLD_WATER_URL = "/terrain/water.json";
export const WORLD_RELIEF_TILE_SIZE = 256;

export const WORLD_CAMERA_MAX_ZOOM = 11;
export const WORLD_CAMERA_DETAIL_MAX_ZOOM = 12;

export const WORLD_MAP_CAMERA_BOUNDS: MapBounds = [
  [-179.9, -85],
  [179.9, 85],
];

/** Jerusalem, whose places stand too close together for any lower zoom. */
export const WORLD_RELIEF_DETAIL_BOUNDS: MapBounds = [
  [35.2, 31.75],
  [35.26, 31.8],
];

interface Ground {
  readonly relief: ReliefSet | null;
  readonly paper: string;
  readonly water: string;
}

export const GROUNDS: Readonly<Record<MapTerrainMode, Ground>> = {
  land: { relief: "figure", paper: "#E8DCC5", water: "#B1C9D9" },
  plate: { relief: "plate", paper: "#F3EAD8", water: "#CBD9DA" },
  flat: { relief: null, paper: "#FAF6F0", water: "#C9D6C1" },
};

export function getReliefTileJsonUrl(set: ReliefSet): string {
  return `/terrain/${set}/tilejson.json`;
}
