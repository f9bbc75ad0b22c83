import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import sharp from "sharp";
import { RELIEF_SETS, type ReliefSet } from "../../src/contracts/map/terrain";
import type { Sources } from "../pipeline/types";
import {
  type HeightGrid,
  halveHeights,
  listHeightFiles,
  readHeights,
  SOURCE,
  TILE_PIXELS,
} from "./heights";
import { INKS } from "./inks";
import { LOWEST_ZOOM, paintTile, RELIEF_BOUNDS } from "./shading";

const PAINTER_FILES = ["heights.ts", "inks.ts", "relief.ts", "shading.ts"];

/** Changes with the heights and with the painter; null when heights are missing. */
export function digestReliefInputs(sources: Sources): string | null {
  const digest = createHash("sha256");
  for (const path of listHeightFiles().flat()) {
    const bytes = sources.readBytes(path);
    if (bytes === null) return null;
    digest.update(bytes);
  }
  for (const name of PAINTER_FILES) digest.update(readFileSync(new URL(name, import.meta.url)));
  return digest.digest("hex");
}

/** The tiles of every set and the document that describes it, by their paths under /terrain/. */
export async function paintRelief(sources: Sources): Promise<Map<string, Uint8Array | string>> {
  const files = new Map<string, Uint8Array | string>();
  for (const set of RELIEF_SETS) files.set(`${set}/tilejson.json`, describeSet(set));
  let grid = await readHeights(sources);
  for (; grid.zoom >= LOWEST_ZOOM; grid = halveHeights(grid)) {
    const tiles = await Promise.all(RELIEF_SETS.flatMap((set) => paintZoom(grid, set)));
    for (const [path, bytes] of tiles) files.set(path, bytes);
  }
  return files;
}

function paintZoom(grid: HeightGrid, set: ReliefSet): Promise<readonly [string, Uint8Array]>[] {
  const covering = (first: number, count: number) => {
    const [from, to] = [
      first >> (SOURCE.zoom - grid.zoom),
      (first + count - 1) >> (SOURCE.zoom - grid.zoom),
    ];
    return Array.from({ length: to - from + 1 }, (_, index) => from + index);
  };
  const raw = { width: TILE_PIXELS, height: TILE_PIXELS, channels: 3 } as const;
  return covering(SOURCE.west, SOURCE.columns).flatMap((column) =>
    covering(SOURCE.north, SOURCE.rows).map(async (row) => {
      const image = sharp(paintTile(grid, column, row, INKS[set]), { raw });
      const bytes = await image.webp({ quality: 82 }).toBuffer();
      return [`${set}/${grid.zoom}/${column}/${row}.webp`, bytes] as const;
    }),
  );
}

function describeSet(set: ReliefSet): string {
  // A little inside, so that a map which rounds outwards asks for no tile beyond the rim.
  const bounds = RELIEF_BOUNDS.flatMap((corner, index) =>
    corner.map((degrees) => Number((degrees + (index === 0 ? 0.001 : -0.001)).toFixed(4))),
  );
  return JSON.stringify({
    tilejson: "3.0.0",
    tiles: [`/terrain/${set}/{z}/{x}/{y}.webp`],
    minzoom: LOWEST_ZOOM,
    maxzoom: SOURCE.zoom,
    bounds,
  });
}
