import sharp from "sharp";
import type { Sources } from "../pipeline/types";

/** The source's tiles, in Web Mercator. */
export const SOURCE = { zoom: 7, west: 67, north: 45, columns: 17, rows: 12 } as const;
export const TILE_PIXELS = 640;

/** Heights of all the lands at one zoom, row by row from the north-west. */
export interface HeightGrid {
  readonly zoom: number;
  readonly width: number;
  readonly height: number;
  /** Whole numbers, since the finest grid has 84 million of them. */
  readonly quarterMetres: Int16Array;
}

export interface Plane {
  readonly width: number;
  readonly height: number;
  readonly values: Float32Array;
}

const METRES_PER_GREY = 8050 / 255;
const LOWEST_METRES = -50;
const SMOOTHINGS = 10;
/** Rows lent by the neighbours: as far as smoothing and resampling reach. */
const RIM = SMOOTHINGS + 2;

export function listHeightFiles(): string[][] {
  return Array.from({ length: SOURCE.rows }, (_, row) =>
    Array.from(
      { length: SOURCE.columns },
      (_, column) => `elevation/${SOURCE.west + column}/${SOURCE.north + row}.png`,
    ),
  );
}

export async function readHeights(sources: Sources): Promise<HeightGrid> {
  const strips = await Promise.all(listHeightFiles().map((paths) => readStrip(sources, paths)));
  const [width, height] = [SOURCE.columns * TILE_PIXELS, SOURCE.rows * TILE_PIXELS];
  const quarterMetres = new Int16Array(width * height);
  strips.forEach((strip, row) => {
    const greys = removeTerraces(withRim(strip, strips[row - 1], strips[row + 1]));
    const scale = strip.height / TILE_PIXELS;
    const wide = resampleRows(greys, width);
    for (let y = 0; y < TILE_PIXELS; y += 1) {
      const { first, weights } = cubicTaps(RIM + (y + 0.5) * scale - 0.5);
      const [a, b, c, d] = weights;
      const start = (row * TILE_PIXELS + y) * width;
      for (let x = 0, at = first * width; x < width; x += 1, at += 1) {
        const grey =
          a * (wide[at] ?? 0) +
          b * (wide[at + width] ?? 0) +
          c * (wide[at + 2 * width] ?? 0) +
          d * (wide[at + 3 * width] ?? 0);
        quarterMetres[start + x] = Math.round(4 * (grey * METRES_PER_GREY + LOWEST_METRES));
      }
    }
  });
  return { zoom: SOURCE.zoom, width, height, quarterMetres };
}

/** The grid of the next lower zoom. */
export function halveHeights(grid: HeightGrid): HeightGrid {
  const [width, height, from] = [grid.width / 2, grid.height / 2, grid.quarterMetres];
  const quarterMetres = new Int16Array(width * height);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0, at = 2 * y * grid.width; x < width; x += 1, at += 2) {
      const below = at + grid.width;
      const sum =
        (from[at] ?? 0) + (from[at + 1] ?? 0) + (from[below] ?? 0) + (from[below + 1] ?? 0);
      quarterMetres[y * width + x] = Math.round(sum / 4);
    }
  }
  return { zoom: grid.zoom - 1, width, height, quarterMetres };
}

/** The source rises in steps of 32 m, which shade as stairs. No value leaves its own step. */
export function removeTerraces({ width, height, values: steps }: Plane): Plane {
  const values = steps.slice();
  const across = new Float32Array(values.length);
  for (let round = 0; round < SMOOTHINGS; round += 1) {
    for (let y = 0, at = 0; y < height; y += 1) {
      for (let x = 0; x < width; x += 1, at += 1) {
        const [left, right] = [x > 0 ? at - 1 : at, x < width - 1 ? at + 1 : at];
        across[at] = (values[left] ?? 0) + 2 * (values[at] ?? 0) + (values[right] ?? 0);
      }
    }
    for (let y = 0, at = 0; y < height; y += 1) {
      const [up, down] = [y > 0 ? -width : 0, y < height - 1 ? width : 0];
      for (let x = 0; x < width; x += 1, at += 1) {
        const blurred =
          ((across[at + up] ?? 0) + 2 * (across[at] ?? 0) + (across[at + down] ?? 0)) / 16;
        const step = steps[at] ?? 0;
        values[at] = Math.min(step + 0.5, Math.max(step - 0.5, blurred));
      }
    }
  }
  return { width, height, values };
}

/** One row of tiles. They are of one size, but each row has another. */
async function readStrip(sources: Sources, paths: readonly string[]): Promise<Plane> {
  const tiles = await Promise.all(paths.map((path) => readTile(sources, path)));
  const { width: side, height } = tiles[0]?.info ?? { width: 0, height: 0 };
  const width = side * tiles.length;
  const values = new Float32Array(width * height);
  tiles.forEach(({ data, info }, column) => {
    if (info.width !== side || info.height !== height) {
      throw new Error(`${paths[column]} has not the size of its neighbours.`);
    }
    for (let y = 0; y < height; y += 1) {
      values.set(data.subarray(y * side, (y + 1) * side), y * width + column * side);
    }
  });
  return { width, height, values };
}

async function readTile(sources: Sources, path: string) {
  try {
    const image = sharp(sources.readBytes(path) ?? new Uint8Array());
    return await image.extractChannel(0).raw().toBuffer({ resolveWithObject: true });
  } catch (cause) {
    throw new Error(`${path} is no picture.`, { cause });
  }
}

/** With the nearest rows of its neighbours, so that no seam shows between two strips. */
function withRim(strip: Plane, above: Plane | undefined, below: Plane | undefined): Plane {
  const { width } = strip;
  const values = new Float32Array(width * (strip.height + 2 * RIM));
  values.set(strip.values, RIM * width);
  const lend = (y: number, from: Plane, row: number) => {
    for (let x = 0; x < width; x += 1) {
      const column = Math.floor(((x + 0.5) * from.width) / width);
      values[y * width + x] = from.values[row * from.width + column] ?? 0;
    }
  };
  for (let y = 0; y < RIM; y += 1) {
    lend(y, above ?? strip, above ? above.height - RIM + y : 0);
    lend(RIM + strip.height + y, below ?? strip, below ? y : strip.height - 1);
  }
  return { width, height: strip.height + 2 * RIM, values };
}

function resampleRows(plane: Plane, width: number): Float32Array {
  const scale = plane.width / width;
  const taps = Array.from({ length: width }, (_, x) =>
    cubicTaps(Math.min(plane.width - 3, Math.max(1, (x + 0.5) * scale - 0.5))),
  );
  const from = plane.values;
  const values = new Float32Array(width * plane.height);
  for (let y = 0; y < plane.height; y += 1) {
    taps.forEach(({ first, weights }, x) => {
      const at = y * plane.width + first;
      values[y * width + x] =
        weights[0] * (from[at] ?? 0) +
        weights[1] * (from[at + 1] ?? 0) +
        weights[2] * (from[at + 2] ?? 0) +
        weights[3] * (from[at + 3] ?? 0);
    });
  }
  return values;
}

/** The four values around a position, and their shares of a Catmull-Rom curve. */
function cubicTaps(position: number) {
  const t = position - Math.floor(position);
  const [square, cube] = [t * t, t * t * t];
  const weights = [
    (-cube + 2 * square - t) / 2,
    (3 * cube - 5 * square + 2) / 2,
    (-3 * cube + 4 * square + t) / 2,
    (cube - square) / 2,
  ] as const;
  return { first: Math.floor(position) - 1, weights };
}
