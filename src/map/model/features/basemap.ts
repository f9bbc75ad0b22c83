import type { MapBasemapPayload } from "../../../contracts/map/basemap";
import { rememberByIdentity } from "../../../core/remember";
import { collect, decodeLines, decodeRings, toFeature, toLine } from "./collection";

/** The pack's lakes. Sea and shore come with the water file. */
export const buildBasemapFeatureCollection = rememberByIdentity(({ layers }: MapBasemapPayload) =>
  collect(
    layers
      .filter(({ key, geometryKind }) => key === "inland_water" && geometryKind === "polygon")
      .flatMap(({ pathGroups }) => decodeRings(pathGroups.flatMap((group) => group.segments)))
      .map((ring) => toFeature({ type: "Polygon", coordinates: [ring] }, {})),
  ),
);

export const buildBasemapRoadCollection = rememberByIdentity(({ layers }: MapBasemapPayload) =>
  collect(
    layers.flatMap(({ key: layerKey, geometryKind, pathGroups }) => {
      if (geometryKind !== "line" || (layerKey !== "roads" && layerKey !== "labeled_roads"))
        return [];
      return pathGroups.flatMap(({ segments, label }) => {
        const properties = { layerKey, ...(label && { label: label.replace(/\s*—\s*/g, " · ") }) };
        return decodeLines(segments).map((coordinates) => toLine(coordinates, properties));
      });
    }),
  ),
);
