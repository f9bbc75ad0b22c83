import type { MapBasemapLayer, MapBasemapPayload } from "../../../contracts/map/basemap";
import { rememberByIdentity } from "../../../core/remember";
import type { MapFeature } from "../../../platform/map/types";
import { collect, decodeLines, decodeRings, toFeature } from "./collection";

/** The pack's lakes and roads, told apart by `layerKey`. Sea and shore come with the water file. */
export const buildBasemapCollection = rememberByIdentity(({ layers }: MapBasemapPayload) =>
  collect(layers.flatMap(toFeatures)),
);

function toFeatures({ key: layerKey, geometryKind, pathGroups }: MapBasemapLayer): MapFeature[] {
  if (layerKey === "inland_water" && geometryKind === "polygon") {
    return decodeRings(pathGroups.flatMap((group) => group.segments)).map((ring) =>
      toFeature({ type: "Polygon", coordinates: [ring] }, { layerKey }),
    );
  }
  if (layerKey !== "roads" && layerKey !== "labeled_roads") return [];
  return pathGroups.flatMap(({ segments, label }) => {
    const properties = { layerKey, ...(label && { label: label.replace(/\s*—\s*/g, " · ") }) };
    return decodeLines(segments).map((coordinates) =>
      toFeature({ type: "LineString", coordinates }, properties),
    );
  });
}
