import type { MapCoordinate } from "../../src/contracts/map/projection";
import type { Sources } from "../pipeline/types";

const FOLDER = "ubs-routes/GeoJsonRoutes";

/** A hand-drawn route: bare lines in no order, many of them backwards. */
export interface DrawnRoute {
  /** Without the ending: "203. Second Missionary Journey". */
  readonly name: string;
  readonly lines: readonly (readonly MapCoordinate[])[];
}

interface Feature {
  readonly features?: readonly (Feature | null)[];
  readonly geometry?: { readonly coordinates: readonly MapCoordinate[] } | null;
}

/** The files whose names begin so; none where no source has the routes. */
export function readDrawnRoutes(sources: Sources, beginning: string): DrawnRoute[] {
  return sources
    .list(FOLDER)
    .filter((path) => path.startsWith(`${FOLDER}/${beginning}`))
    .map((path) => ({
      name: path.slice(FOLDER.length + 1).replace(/\.geojson$/u, ""),
      lines: listLines(JSON.parse(sources.read(path)?.text ?? "null")),
    }));
}

function listLines(feature: Feature | null): (readonly MapCoordinate[])[] {
  if (feature?.features) return feature.features.flatMap(listLines);
  return feature?.geometry ? [feature.geometry.coordinates] : [];
}
