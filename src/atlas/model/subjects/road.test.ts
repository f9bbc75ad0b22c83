import { expect, test } from "vitest";
import type { MapCoordinate } from "../../../contracts/map/projection";
import { region, town } from "../../../map/testing/places";
import { orderAlongRoad } from "./road";

const ROAD: readonly MapCoordinate[] = [
  [35.3, 32.7],
  [35.4, 32.8],
  [35.5, 32.85],
  [35.56, 32.87],
];

test("the next place is the next on the road, whatever the verses name before it", () => {
  const features = [
    town("Jerusalem", [35.23, 31.78]),
    town("Capernaum", [35.57, 32.88]),
    region("Galilee", [34.9, 32.3]),
    town("Nazareth", [35.3, 32.7]),
  ];
  const steps = features.map(({ id: placeId, title, representativePoint: coordinate }) => ({
    ...{ placeId, title, coordinate },
  }));
  const placesById = new Map(features.map((feature) => [feature.id, { feature }]));
  expect(orderAlongRoad(steps, ROAD, placesById).map(({ title }) => title)).toEqual([
    "Nazareth",
    "Capernaum",
  ]);
});
