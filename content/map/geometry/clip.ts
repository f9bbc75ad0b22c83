import type { MapBounds, MapCoordinate } from "../../../src/contracts/map/projection";
import { closeRing } from "../../../src/core/map/ring";
import { between, edgesOf, type Line } from "./lines";

/** From Rome and Malta to Susa, and south to Sheba. */
export const BASEMAP_BOUNDS: MapBounds = [
  [8, 12],
  [56, 46],
];

const [[WEST, SOUTH], [EAST, NORTH]] = BASEMAP_BOUNDS;

// North and south come first: the rings of the world jump across the date line in the Arctic.
const SIDES: readonly ((point: MapCoordinate) => number)[] = [
  (point) => NORTH - point[1],
  (point) => point[1] - SOUTH,
  (point) => point[0] - WEST,
  (point) => EAST - point[0],
];

export function isOnBasemap(point: MapCoordinate): boolean {
  return SIDES.every((depthOf) => depthOf(point) >= 0);
}

/** The part of an area on the basemap, closed along its rim; empty when there is none. */
export function clipRing(ring: Line): Line {
  return SIDES.reduce((rest, depthOf) => closeRing(cutLine(rest, depthOf).flat()), ring);
}

/** The stretches of a line on the basemap. */
export function clipLine(line: Line): Line[] {
  return SIDES.reduce<Line[]>(
    (rests, depthOf) => rests.flatMap((rest) => cutLine(rest, depthOf)),
    [line],
  ).filter((stretch) => stretch.length > 1);
}

function cutLine(line: Line, depthOf: (point: MapCoordinate) => number): Line[] {
  const stretches: MapCoordinate[][] = line[0] && depthOf(line[0]) >= 0 ? [[line[0]]] : [];
  for (const [from, to] of edgesOf(line)) {
    const [before, after] = [depthOf(from), depthOf(to)];
    if (before < 0 && after >= 0) stretches.push([]);
    const open = stretches.at(-1);
    if (before < 0 !== after < 0) open?.push(between(from, to, before / (before - after)));
    if (after >= 0) open?.push(to);
  }
  return stretches;
}
