export const MAP_TERRAIN_MODES = ["plate", "land", "flat"] as const;

export type MapTerrainMode = (typeof MAP_TERRAIN_MODES)[number];

/** Older links still say "relief" for "land". */
export function normalizeMapTerrainMode(value: unknown, fallback: MapTerrainMode): MapTerrainMode {
  if (value === "relief") return "land";
  return MAP_TERRAIN_MODES.find((mode) => mode === value) ?? fallback;
}

export function mapTerrainModeHasGround(mode: MapTerrainMode): boolean {
  return mode !== "flat";
}
