import type { MapBounds } from "../../src/contracts/map/projection";
import { type HeightGrid, SOURCE, TILE_PIXELS } from "./heights";
import { HIGHEST_TINT_METRES, type Ink } from "./inks";

export const RELIEF_BOUNDS: MapBounds = [
  [longitudeOf(SOURCE.west, SOURCE.zoom), latitudeOf(SOURCE.north + SOURCE.rows, SOURCE.zoom)],
  [longitudeOf(SOURCE.west + SOURCE.columns, SOURCE.zoom), latitudeOf(SOURCE.north, SOURCE.zoom)],
];

/** From the finest zoom down: seen from further away, mountains would flatten out. */
const EXAGGERATIONS = [4.5, 6.5, 9, 13, 18, 24];
export const LOWEST_ZOOM = SOURCE.zoom - EXAGGERATIONS.length + 1;

const EQUATOR_METRES = 40_075_017;
const FADE_DEGREES = 2.5;
// Three lamps stand 45° high: 0.6 of the light from the north-west, 0.2 each from west and north.
const UPWARDS = Math.SQRT1_2;

/** Red, green and blue of one tile, row by row. */
export function paintTile(grid: HeightGrid, column: number, row: number, ink: Ink): Uint8Array {
  const { zoom, width, height, quarterMetres: heights } = grid;
  const [[west, south], [east, north]] = RELIEF_BOUNDS;
  const pixelsPerSourceTile = TILE_PIXELS / 2 ** (SOURCE.zoom - zoom);
  const left = column * TILE_PIXELS - SOURCE.west * pixelsPerSourceTile;
  const top = row * TILE_PIXELS - SOURCE.north * pixelsPerSourceTile;
  const fadesAcross = Array.from({ length: TILE_PIXELS }, (_, x) =>
    fadeBetween(west, east, longitudeOf(column + (x + 0.5) / TILE_PIXELS, zoom)),
  );
  const pixels = new Uint8ClampedArray(3 * TILE_PIXELS ** 2);

  for (let y = 0, out = 0; y < TILE_PIXELS; y += 1) {
    const latitude = latitudeOf(row + (y + 0.5) / TILE_PIXELS, zoom);
    const fadeDown = fadeBetween(south, north, latitude);
    const pixelMetres =
      (EQUATOR_METRES * Math.cos((latitude * Math.PI) / 180)) / (TILE_PIXELS * 2 ** zoom);
    // A slope is taken over two pixels, in quarter metres.
    const steepening = (EXAGGERATIONS[SOURCE.zoom - zoom] ?? 1) / (8 * pixelMetres);
    const rowStart = Math.min(height - 2, Math.max(1, top + y)) * width;
    for (let x = 0; x < TILE_PIXELS; x += 1) {
      const at = rowStart + Math.min(width - 2, Math.max(1, left + x));
      const shade = shadeOf(
        steepening * ((heights[at + 1] ?? 0) - (heights[at - 1] ?? 0)),
        steepening * ((heights[at + width] ?? 0) - (heights[at - width] ?? 0)),
      );
      const tone = shade < 0 ? ink.shadow : ink.light;
      const share =
        shade < 0
          ? ink.shadowStrength * Math.min(1, -1.25 * shade)
          : ink.lightStrength * Math.min(1, 3.4 * shade);
      const metres = Math.min(HIGHEST_TINT_METRES, Math.max(0, (heights[at] ?? 0) >> 2));
      const fade = fadeDown * (fadesAcross[x] ?? 0);
      for (let channel = 0; channel < 3; channel += 1, out += 1) {
        const [tint, paper] = [ink.tints[3 * metres + channel] ?? 0, ink.paper[channel] ?? 0];
        pixels[out] = paper + fade * (tint + share * ((tone[channel] ?? 0) - tint) - paper);
      }
    }
  }
  return new Uint8Array(pixels.buffer);
}

/** The light on ground that rises so much eastwards and southwards, less the light on flat ground. */
export function shadeOf(eastwards: number, southwards: number): number {
  const light =
    0.6 * Math.max(0, 1 + Math.SQRT1_2 * (eastwards + southwards)) +
    0.2 * Math.max(0, 1 + eastwards) +
    0.2 * Math.max(0, 1 + southwards);
  return UPWARDS * (light / Math.sqrt(1 + eastwards ** 2 + southwards ** 2) - 1);
}

/** 0 at and beyond either end, 1 well inside. */
function fadeBetween(low: number, high: number, degrees: number): number {
  const depth = Math.min(1, Math.max(0, Math.min(degrees - low, high - degrees) / FADE_DEGREES));
  return depth * depth * (3 - 2 * depth);
}

function longitudeOf(column: number, zoom: number): number {
  return (360 * column) / 2 ** zoom - 180;
}

function latitudeOf(row: number, zoom: number): number {
  return (Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / 2 ** zoom))) * 180) / Math.PI;
}
