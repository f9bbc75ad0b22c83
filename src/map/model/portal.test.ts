import { expect, test } from "vitest";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapCoordinate } from "../../contracts/map/projection";
import { getPortalMapModel } from "./portal";

function point(representativePoint: MapCoordinate): MapGeographyFeature {
  return {
    id: representativePoint.join(),
    kind: "settlement",
    title: "Town",
    sourceKind: "open_bible",
    geometryKind: "point",
    geometryConfidence: "approximate",
    representativePoint,
  };
}

const TOWN = point([35.2, 31.8]);
const bounds = [
  [35, 31],
  [36, 32],
] as const;
const OUTLINED = { ...TOWN, geometryKind: "polygon", bounds } as const;

test.each<[string, MapGeographyFeature, MapGeographyFeature[], number[]]>([
  ["a point", TOWN, [], [34.65, 31.42, 35.75, 32.18]],
  ["a town with an outline", OUTLINED, [], [34.65, 31.42, 35.75, 32.18]],
  ["a region", { ...OUTLINED, kind: "region" }, [], [35, 31, 36, 32]],
  ["the end of the world", point([179.8, 84.9]), [], [179.25, 84.52, 180, 85]],
  ["a companion next door", TOWN, [point([35.3, 31.8])], [34.5, 31.32, 35.9, 32.28]],
  ["a far companion", TOWN, [point([44.65, 31.8])], [33.45, 31.32, 45.85, 32.28]],
])("a card frames %s", (_, feature, features, expected) => {
  const model = getPortalMapModel({ kind: "place", feature, features });
  expect(model.bounds.flat()).toEqual(expected.map((degrees) => expect.closeTo(degrees, 6)));
  expect(model).toMatchObject({ features: [feature, ...features], selectedFeatureId: feature.id });
});
