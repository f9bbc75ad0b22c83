import { expect, test } from "vitest";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import {
  getMapContextLabelPriority,
  lerpClamp,
  type MapContextLabel,
  shouldShowMapContextLabel,
  shouldSkipMapContextLabelTitle,
} from "./context-labels";
import { getMapFeatureLabelRank } from "./label-ranks";

const harbor: MapGeographyFeature = {
  id: "h",
  kind: "harbor",
  title: "Joppa",
  sourceKind: "awmc",
  geometryKind: "point",
  geometryConfidence: "exact",
  representativePoint: [34.7, 32],
};

test.each([
  [{ labelRank: 71.6 }, 72],
  [{ labelRank: -3 }, 0],
  [{ meta: { orbisRank: 90 } }, 76],
  [{ meta: { orbisRank: 50 } }, 64],
  [{ linkedPlaceId: "p" }, 82],
  [{}, 68],
])("a harbor with %j ranks %d", (fields, rank) => {
  expect(getMapFeatureLabelRank({ ...harbor, ...fields })).toBe(rank);
});

test("titles that name nothing are skipped", () => {
  const titles = ["Untitled", " unnamed spring", "", null, "The Unnamed Hill"];
  expect(titles.map(shouldSkipMapContextLabelTitle)).toEqual([true, true, true, true, false]);
});

const label: MapContextLabel = {
  title: "Joppa",
  kind: "settlement",
  labelRank: 80,
  zoom: 0,
  labelSource: "place",
  sourceKind: "awmc",
};

test.each([
  [{}, 2.85],
  [{ labelRank: 79 }, 3.35],
  [{ labelSource: "basemap" }, 4.05],
  [{ kind: "other", labelRank: 70 }, 2.9],
  [{ kind: "other", labelRank: 69 }, 4.25],
  [{ kind: "region" }, 2.2],
] as const)("a label with %j shows from zoom %d", (fields, zoom) => {
  expect(shouldShowMapContextLabel({ ...label, ...fields, zoom })).toBe(true);
  expect(shouldShowMapContextLabel({ ...label, ...fields, zoom: zoom - 0.01 })).toBe(false);
});

test("a kind that only a newer map pack knows counts as other", () => {
  const kind = JSON.parse('"monument"');
  expect(getMapFeatureLabelRank({ ...harbor, kind })).toBe(40);
  expect(shouldShowMapContextLabel({ ...label, kind, labelRank: 69, zoom: 4.25 })).toBe(true);
});

test("priority weighs rank, kind, source and mentions", () => {
  const river = {
    ...label,
    kind: "river",
    labelRank: 84,
    labelSource: "",
    mentionCount: 15,
  } as const;
  expect(getMapContextLabelPriority({ ...river, sourceKind: "open_bible" })).toBe(108);
  const town = { ...label, labelRank: 82, mentionCount: 3 };
  expect(getMapContextLabelPriority({ ...town, sourceKind: "orbis" })).toBe(122);
});

test("interpolation stops at the ends", () => {
  expect([5, -5, 15].map((value) => lerpClamp(value, 0, 10, 100, 200))).toEqual([150, 100, 200]);
});
