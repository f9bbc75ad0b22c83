import type { MapCoordinate } from "../../src/contracts/map/projection";
import type { WaterKind } from "../../src/contracts/map/terrain";
import { getMapCoordinateDistanceKm } from "../../src/core/map/distance";
import { isPointInsideRing } from "../../src/core/map/ring";
import { isOnBasemap } from "../map/geometry/clip";
import { type Line, roundPoint, simplify } from "../map/geometry/lines";
import type { Sources } from "../pipeline/types";
import { readLakeRings, readLandRings, readRiverLines } from "../readers/coasts";
import { readFullShape } from "../readers/open-bible";
import { cutSea, shapeCoasts } from "./sea";

/** By their outlines in OpenBible's data, or else by a point in today's lake. No reservoirs. */
const LAKES: Readonly<Record<string, { readonly shape?: string; readonly point: MapCoordinate }>> =
  {
    "Sea of Galilee": { shape: "geaba15", point: [35.59, 32.82] },
    "Dead Sea": { shape: "g2e7540", point: [35.48, 31.55] },
    Van: { point: [42.8, 38.6] },
    Urmia: { point: [45.45, 37.55] },
    Tuz: { point: [33.35, 38.75] },
    Sevan: { point: [45.35, 40.33] },
  };
const JORDAN = "ga8da80";
const GREAT_RIVERS = { Nile: "gbd7010", Euphrates: "g8bbbc3", Tigris: "gb238a8" };
const STREAMS = {
  Jabbok: "g907409",
  Arnon: "ged46ab",
  Zered: "gc495b5",
  Kishon: "g44bf0c",
  Yarkon: "g652f35",
  Litani: "gd56f5b",
  Abana: "g3513e7",
  Habor: "g6f839c",
  Ulai: "gcb86ef",
  Besor: "g834302",
  "Brook of Egypt": "gd3a612",
};
/** The traced courses lack the Nile's eastern arm and the last stretch of Euphrates and Tigris. */
const MOUTHS: readonly MapCoordinate[] = [
  [31.85, 31.53],
  [48.55, 29.96],
];
/** Among today's rivers stand the canals of Suez. */
const CANALS: readonly MapCoordinate[] = [
  [32.57, 30.18],
  [32.35, 30.43],
  [32.31, 30.59],
];

/** In degrees: about 30 m where people look closely, and 200 m elsewhere. */
const [FINE, COARSE] = [0.0003, 0.002];

/** Seas, lakes, shores and rivers as one GeoJSON text. */
export function drawWater(sources: Sources): string {
  const shapes = (ids: readonly string[], tolerance: number): Line[] =>
    ids.flatMap((id) => {
      const points = readFullShape(sources, id);
      return points ? [simplify(points, tolerance)] : [];
    });
  const todaysLakes = readLakeRings(sources);
  const lakes = Object.values(LAKES).flatMap(({ shape, point }) => {
    const outlines = shapes(shape ? [shape] : [], FINE);
    return outlines.length > 0
      ? outlines
      : todaysLakes.filter((ring) => isPointInsideRing(point, ring));
  });
  const traced = [...shapes([JORDAN], FINE), ...shapes(Object.values(GREAT_RIVERS), COARSE)];
  const todaysRivers = readRiverLines(sources).filter((course) =>
    traced.length > 0
      ? touches(course, MOUTHS)
      : course.some(isOnBasemap) && !touches(course, CANALS),
  );
  const coasts = shapeCoasts(readLandRings(sources));

  return JSON.stringify({
    type: "FeatureCollection",
    features: [
      ...cutSea(coasts).map((rings) => area("sea", rings)),
      ...lakes.map((ring) => area("lake", [ring])),
      ...[...coasts, ...lakes].map((points) => line("shore", points)),
      ...[...traced, ...todaysRivers].map((points) => line("river", points)),
      ...shapes(Object.values(STREAMS), FINE).map((points) => line("stream", points)),
    ],
  });
}

function touches(course: Line, places: readonly MapCoordinate[]): boolean {
  return places.some((place) =>
    course.some((point) => getMapCoordinateDistanceKm(point, place) < 2),
  );
}

function area(kind: WaterKind, rings: readonly Line[]) {
  const coordinates = rings.map((ring) => ring.map(roundPoint));
  return { type: "Feature", properties: { kind }, geometry: { type: "Polygon", coordinates } };
}

function line(kind: WaterKind, points: Line) {
  const coordinates = points.map(roundPoint);
  return { type: "Feature", properties: { kind }, geometry: { type: "LineString", coordinates } };
}
