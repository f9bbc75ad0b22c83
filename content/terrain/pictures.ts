import sharp from "sharp";
import { MAP_WORLD_SIZE, projectMapCoordinateToWorld } from "../../src/contracts/map/projection";
import type { Sources } from "../pipeline/types";

/** The source's pictures of heights, one for each of these Web Mercator tiles. */
export const SOURCE = { zoom: 7, west: 67, north: 45, columns: 17, rows: 12 } as const;

/** One row of pixels through all the columns. */
export interface Scan {
  /** Its middle, in tiles from the northern rim. */
  readonly y: number;
  readonly greys: Uint8Array;
}

// They were cut from a grid of 15 arc-seconds in whole cells, each with its grid point in the middle.
// So a picture lies up to a cell beside its tile, and may leave a gap or overlap the next one.
const CELLS_PER_DEGREE = 240;
/** How much further west the pictures lie than their tiles, in tiles. */
export const WEST_SHIFT = (0.5 * 2 ** SOURCE.zoom) / (360 * CELLS_PER_DEGREE);

export function listHeightFiles(): string[][] {
  return Array.from({ length: SOURCE.rows }, (_, row) =>
    Array.from(
      { length: SOURCE.columns },
      (_, column) => `elevation/${SOURCE.west + column}/${SOURCE.north + row}.png`,
    ),
  );
}

/** From north to south, without those that overlap. */
export async function readScans(sources: Sources): Promise<Scan[]> {
  const strips = await Promise.all(
    listHeightFiles().map((paths, row) => readStrip(sources, paths, row)),
  );
  return strips.flatMap((strip, row) => {
    const above = strips[row - 1]?.at(-1);
    const half = ((strip[1]?.y ?? 0) - (strip[0]?.y ?? 0)) / 2;
    return above ? strip.filter(({ y }) => y - above.y > half) : strip;
  });
}

/** One row of tiles. They are of one size, but each row has another. */
async function readStrip(sources: Sources, paths: readonly string[], row: number): Promise<Scan[]> {
  const tiles = await Promise.all(paths.map((path) => readPicture(sources, path)));
  const { width: side, height } = tiles[0]?.info ?? { width: 0, height: 0 };
  const { top, bottom } = findRowsCovered(row);
  const scans = Array.from({ length: height }, (_, y) => ({
    y: top + ((y + 0.5) / height) * (bottom - top),
    greys: new Uint8Array(side * tiles.length),
  }));
  tiles.forEach(({ data, info }, column) => {
    if (info.width !== side || info.height !== height) {
      throw new Error(`${paths[column]} has not the size of its neighbours.`);
    }
    for (const [y, { greys }] of scans.entries()) {
      greys.set(data.subarray(y * side, (y + 1) * side), column * side);
    }
  });
  return scans;
}

async function readPicture(sources: Sources, path: string) {
  try {
    const image = sharp(sources.readBytes(path) ?? new Uint8Array());
    return await image.extractChannel(0).raw().toBuffer({ resolveWithObject: true });
  } catch (cause) {
    throw new Error(`${path} is no picture.`, { cause });
  }
}

/** What the pictures of a row of tiles show, in tiles from the northern rim. */
function findRowsCovered(row: number): { readonly top: number; readonly bottom: number } {
  const cellsAt = (edge: number) => (90 - latitudeOf(edge, SOURCE.zoom)) * CELLS_PER_DEGREE;
  const [north, south] = [cellsAt(SOURCE.north + row), cellsAt(SOURCE.north + row + 1)];
  const first = Math.floor(north + 0.5);
  const tileAt = (cell: number) => {
    const [, y] = projectMapCoordinateToWorld([0, 90 - (cell - 0.5) / CELLS_PER_DEGREE]);
    return (y / MAP_WORLD_SIZE) * 2 ** SOURCE.zoom - SOURCE.north;
  };
  return { top: tileAt(first), bottom: tileAt(first + Math.round(south - north)) };
}

export function longitudeOf(column: number, zoom: number): number {
  return (360 * column) / 2 ** zoom - 180;
}

export function latitudeOf(row: number, zoom: number): number {
  return (Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / 2 ** zoom))) * 180) / Math.PI;
}
