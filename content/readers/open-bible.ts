import type { MapCoordinate } from "../../src/contracts/map/projection";
import { groupBy } from "../../src/core/group";
import type { Sources } from "../pipeline/types";

/** A spot on today's map that an ancient place is taken to be. */
export interface Location {
  readonly id: string;
  /** "Tel Hazor"; of a stretch only described: "between Lachish and Gath". */
  readonly name: string;
  readonly point: MapCoordinate;
  /** "settlement", "wadi", "mountain range" */
  readonly type: string;
  /** Ids of its own outline or course, the rougher first. */
  readonly shapeIds: readonly string[];
  /** Id of the outline of the ruin or mound. */
  readonly siteId: string | null;
}

export interface AncientPlace {
  readonly id: string;
  /** Namesakes are numbered: "Gilgal 1". */
  readonly name: string;
  /** The likeliest first; a score goes up to about 1000. */
  readonly locations: readonly [Identification, ...Identification[]];
  /** Ids of the outlines that were drawn for this place itself. */
  readonly shapeIds: readonly string[];
}

interface Identification {
  readonly location: Location;
  readonly score: number;
}

export interface Shape {
  readonly kind: "line" | "polygon";
  readonly points: readonly MapCoordinate[];
  /** Traced from OpenStreetMap, which asks for its own credit. */
  readonly isFromStreetMap: boolean;
}

export interface OpenBible {
  readonly places: readonly AncientPlace[];
  readShape(id: string): Shape | null;
}

interface LocationRecord {
  readonly id: string;
  readonly friendly_id: string;
  readonly lonlat: string;
  readonly type: string;
  readonly geometry_id?: string;
  readonly precise_geometry_id?: string;
  readonly local_geometry_id?: string;
  readonly ancient_associations?: Readonly<Record<string, { name: string; score: number }>>;
}

interface GeometryRecord {
  readonly id: string;
  readonly name?: string;
  readonly source?: string;
  readonly format: string;
}

type Geometry =
  | { readonly type: "LineString"; readonly coordinates: MapCoordinate[] }
  | { readonly type: "Polygon"; readonly coordinates: MapCoordinate[][] }
  | { readonly type: "MultiPolygon"; readonly coordinates: MapCoordinate[][][] };

/** Empty where no source has the data. */
export function readOpenBible(sources: Sources): OpenBible {
  const geometries = readLines<GeometryRecord>(sources, "openbible/data/geometry.jsonl");
  const drawn = groupBy(
    geometries.filter(({ source }) => source === "ancient"),
    ({ name }) => name,
  );
  const traced = new Set(geometries.filter(({ format }) => format === "osm").map(({ id }) => id));
  const associations = readLines<LocationRecord>(sources, "openbible/data/modern.jsonl").flatMap(
    (record) => {
      const location = toLocation(record);
      return Object.entries(record.ancient_associations ?? {}).map(([id, { name, score }]) => ({
        id,
        name,
        score,
        location,
      }));
    },
  );
  return {
    places: [...groupBy(associations, ({ id }) => id)].map(([id, locations]) => ({
      id,
      name: locations[0].name,
      locations: locations.sort((a, b) => b.score - a.score),
      shapeIds: drawn.get(locations[0].name)?.map((geometry) => geometry.id) ?? [],
    })),
    readShape(id) {
      const shape = readGeometry(sources, id, ["simplified", "isobands", "geometry"]);
      return shape && { ...shape, isFromStreetMap: traced.has(id) };
    },
  };
}

/** An outline or a course with all the points that the data has of it. */
export function readFullShape(sources: Sources, id: string): readonly MapCoordinate[] | null {
  return readGeometry(sources, id, ["geometry", "simplified"])?.points ?? null;
}

function toLocation(record: LocationRecord): Location {
  const [longitude, latitude] = record.lonlat.split(",");
  return {
    id: record.id,
    name: record.friendly_id,
    point: [Number(longitude), Number(latitude)],
    type: record.type,
    shapeIds: [record.geometry_id, record.precise_geometry_id].filter((id) => id !== undefined),
    siteId: record.local_geometry_id ?? null,
  };
}

/** `forms` are the endings of its files; the first that is at hand counts. */
function readGeometry(
  sources: Sources,
  id: string,
  forms: readonly string[],
): Pick<Shape, "kind" | "points"> | null {
  const file = forms
    .map((form) => sources.read(`openbible/geometry/${id}.${form}.geojson`))
    .find(Boolean);
  if (!file) return null;
  const { geometry }: { geometry: Geometry } = JSON.parse(file.text);
  if (geometry.type === "LineString") return { kind: "line", points: geometry.coordinates };
  // The bands of confidence lie inside one another, from "perhaps" to "surely".
  const rings =
    geometry.type === "Polygon"
      ? geometry.coordinates
      : geometry.coordinates[Math.floor(geometry.coordinates.length / 2)];
  return rings?.[0] ? { kind: "polygon", points: rings[0] } : null;
}

function readLines<Row>(sources: Sources, path: string): Row[] {
  const lines = sources.read(path)?.text.split("\n") ?? [];
  return lines.filter(Boolean).map((line): Row => JSON.parse(line));
}
