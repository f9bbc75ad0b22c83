import { validateStyleMin } from "@maplibre/maplibre-gl-style-spec";
import { expect, test, vi } from "vitest";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import { MAP_TERRAIN_MODES, RELIEF_SETS } from "../../contracts/map/terrain";
import { buildCameraFrame, getFittedCamera, moveToCoordinate, reframe } from "./camera/moves";
import { NO_FEATURES as none } from "./features/collection";
import { buildFeaturePointCollection, selectRenderableAreaFeatures } from "./features/places";
import { getCoordinateShown } from "./geo/viewport";
import { buildLayerStack, buildScene } from "./layers/stack";

const insets = { top: 100, right: 60, bottom: 300, left: 20 };
const phone = buildCameraFrame({ width: 390, height: 844, insets }, null);
const TROAS = [26.16, 39.75] as const;
const JERUSALEM = [35.23, 31.78] as const;

test.each(MAP_TERRAIN_MODES)("the engine accepts every layer on the ground %s", (mode) => {
  const collections = {
    basemap: none,
    habitation: none,
    houses: none,
    areas: none,
    places: none,
    traces: none,
    waypoints: none,
    labels: none,
  };
  const { sources, layers } = buildScene(
    buildLayerStack(mode, RELIEF_SETS),
    RELIEF_SETS,
    collections,
  );
  expect(validateStyleMin(JSON.parse(JSON.stringify({ version: 8, sources, layers })))).toEqual([]);
});

test("a single place is fitted with country around it, and Jerusalem from close by", () => {
  expect(getFittedCamera([TROAS, TROAS], phone).zoom).toBe(9);
  expect(getFittedCamera([JERUSALEM, JERUSALEM], phone).zoom).toBe(12);
});

test.each([
  [10.5, undefined, 9],
  [4, 6.2, 6.2],
  [4, undefined, 5.8],
])("a focus from zoom %s with a least zoom of %s ends at %s", (zoom, minZoom, expected) => {
  expect(moveToCoordinate({ center: TROAS, zoom }, TROAS, phone, minZoom).camera.zoom).toBe(
    expected,
  );
});

test("a rising sheet keeps the place in view, until no room is left", () => {
  const { camera } = moveToCoordinate({ center: TROAS, zoom: 7 }, TROAS, phone);
  const raised = { ...phone, insets: { ...insets, bottom: 500 } };
  const { center } = reframe(camera, insets, raised)?.camera ?? camera;
  expect(getCoordinateShown(center, raised.insets, 7)[1]).toBeCloseTo(TROAS[1], 4);
  expect(reframe(camera, insets, { ...phone, insets: { ...insets, bottom: 700 } })).toBeNull();
});

test("a damaged outline costs its area, and the name stays", () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  const region: MapGeographyFeature = {
    id: "mysia",
    kind: "region",
    title: "Mysia",
    sourceKind: "open_bible",
    geometryKind: "polygon",
    geometryConfidence: "approximate",
    representativePoint: TROAS,
    encodedGeometry: ["\u0001~"],
  };
  expect(selectRenderableAreaFeatures([region], "all", null)).toEqual([]);
  expect(buildFeaturePointCollection([region], null).features).toHaveLength(1);
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
});
