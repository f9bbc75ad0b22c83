import type { MapLayer } from "../../../platform/map/types";
import {
  all,
  byZoom,
  layer,
  not,
  WATER_NAME_COLOR,
  WATER_NAME_INK,
  waterTitle,
} from "./expressions";

const RIVER = ["==", ["geometry-type"], "LineString"];

/** Seas, and rivers along their course. They have no other room, so that towns give way to them. */
export const GREAT_WATER_LAYERS: readonly MapLayer[] = [
  layer("river-names", "symbol", "great-waters", {
    filter: RIVER,
    minzoom: 3,
    layout: waterTitle(byZoom(3, 12, 9, 16), {
      "symbol-placement": "line",
      "symbol-spacing": 420,
      "text-offset": [0, -0.65],
      "text-max-angle": 40,
    }),
    paint: WATER_NAME_INK,
  }),
  layer("sea-names", "symbol", "great-waters", {
    filter: all(
      not(RIVER),
      ["<=", ["get", "fromZoom"], ["zoom"]],
      [">", ["get", "untilZoom"], ["zoom"]],
    ),
    layout: waterTitle(["get", "size"], { "text-max-width": 30 }),
    paint: { "text-color": WATER_NAME_COLOR },
  }),
];
