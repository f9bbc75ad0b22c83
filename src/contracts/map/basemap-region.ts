import type { MapBounds } from "./projection";

export const DEFAULT_MAP_BASEMAP_REGION_KEY = "biblical_eastern_mediterranean";

export const DEFAULT_MAP_BASEMAP_BOUNDS: MapBounds = [
  [19, 24],
  [46, 42],
];
