import type { MapBasemapPathGroup, MapBasemapPayload } from "../../src/contracts/map/basemap";
import { DEFAULT_MAP_BASEMAP_REGION_KEY } from "../../src/contracts/map/basemap-region";
import { MAP_PROJECTED_COORDINATE_SCALE } from "../../src/contracts/map/polyline";
import type { MapCoordinate } from "../../src/contracts/map/projection";
import { slugOf } from "../../src/core/map/feature-id";
import { isPointInsideRing } from "../../src/core/map/ring";
import { AUTHORED_ROADS } from "../authored/map/roads";
import type { Sources, TableRow } from "../pipeline/types";
import { readLakeRings } from "../readers/coasts";
import { readDrawnRoutes } from "../readers/drawn-routes";
import { readOpenBible } from "../readers/open-bible";
import { BASEMAP_BOUNDS } from "./geometry/clip";
import type { Land } from "./geometry/land";
import { encodeLine, type Line } from "./geometry/lines";

/** The map skips whole groups that are out of view. */
const POINTS_OF_A_GROUP = 500;

/** The lakes of antiquity by their outlines in OpenBible's data, or by a point in today's lake. */
const LAKES: readonly (readonly [name: string, shapeId: string, today?: MapCoordinate])[] = [
  ["Salt Sea", "g2e7540", [35.48, 31.55]],
  ["Sea of Galilee", "geaba15", [35.59, 32.82]],
  ["Lake Huleh", "gb1a444"],
  ["Bitter Lakes", "g05d4c2"],
  ["Lake Timsah", "gf15ef7"],
  ["Lake Manzala", "gf14534"],
  ["Lake Bardawil", "g6de986"],
  ["Lake Urmia", "g7c8429"],
];

export function basemapRow(land: Land, sources: Sources): TableRow {
  const [[west, south], [east, north]] = BASEMAP_BOUNDS;
  const box: Line = [
    [west, south],
    [east, south],
    [east, north],
    [west, north],
    [west, south],
  ];
  const payload: MapBasemapPayload = {
    regionKey: DEFAULT_MAP_BASEMAP_REGION_KEY,
    bounds: BASEMAP_BOUNDS,
    worldScale: MAP_PROJECTED_COORDINATE_SCALE,
    layers: [
      // Filled even-odd: the land rings are the holes in the box.
      {
        key: "open_water",
        geometryKind: "polygon",
        pathGroups: [{ segments: [box, ...land.rings].map(encodeLine) }],
      },
      { key: "shoreline", geometryKind: "line", pathGroups: land.shores.flatMap(toShoreGroups) },
      {
        key: "inland_water",
        geometryKind: "polygon",
        pathGroups: readLakes(sources).map(({ name, ring }) => toNamedGroup(name, [ring])),
      },
      { key: "roads", geometryKind: "line", pathGroups: [] },
      {
        key: "labeled_roads",
        geometryKind: "line",
        pathGroups: AUTHORED_ROADS.map(({ label, course, file }) =>
          toNamedGroup(label, (file && readDrawnRoutes(sources, file)[0]?.lines) || [course]),
        ),
      },
    ],
  };
  return { region_key: payload.regionKey, payload_json: JSON.stringify(payload) };
}

/** Without the reservoirs of our time. */
export function readLakes(sources: Sources): { readonly name: string; readonly ring: Line }[] {
  const { readShape } = readOpenBible(sources);
  return LAKES.flatMap(([name, shapeId, today]) => {
    const ring =
      readShape(shapeId)?.points ??
      (today && readLakeRings(sources).find((lake) => isPointInsideRing(today, lake)));
    return ring ? [{ name, ring }] : [];
  });
}

/** Neighbouring groups share a point, so that the shore has no gaps. */
function toShoreGroups(shore: Line): MapBasemapPathGroup[] {
  const step = POINTS_OF_A_GROUP - 1;
  return Array.from({ length: Math.ceil((shore.length - 1) / step) }, (_, index) => ({
    segments: [encodeLine(shore.slice(index * step, index * step + POINTS_OF_A_GROUP))],
  }));
}

function toNamedGroup(label: string, lines: readonly Line[]): MapBasemapPathGroup {
  return { id: slugOf(label), label, segments: lines.map(encodeLine) };
}
