import type { MapLayer } from "../../../platform/map/types";
import { LIT_PLATE_PALETTE as lit } from "../palette";
import {
  AREA_NAME_INK,
  byZoom,
  is,
  landTitle,
  layer,
  not,
  WATER_NAME_INK,
  WITHIN_ITS_LAND,
  waterTitle,
} from "./expressions";

const SEA = is("tone", "sea");
const LEG = { "line-color": lit.amberDeep, "line-width": byZoom(4, 2, 8, 2.9, 11.5, 3.6) };

export const TRACE_LAYERS: readonly MapLayer[] = [
  layer("traces-past", "line", "traces", {
    filter: is("progress", "past"),
    paint: { ...LEG, "line-opacity": 0.96 },
  }),
  layer("traces-ahead", "line", "traces", {
    filter: is("progress", "ahead"),
    paint: { ...LEG, "line-opacity": 0.78, "line-dasharray": [2, 2] },
  }),
];

export const TRACE_LABEL_LAYERS: readonly MapLayer[] = [
  layer("trace-labels", "symbol", "trace-labels", {
    filter: not(SEA),
    layout: landTitle(byZoom(3.5, 10, 6, 13, 9, 16), WITHIN_ITS_LAND),
    paint: { ...AREA_NAME_INK, "text-opacity": 0.93 },
  }),
  layer("trace-labels-italic", "symbol", "trace-labels", {
    filter: SEA,
    layout: waterTitle(byZoom(3.5, 13, 6, 16, 9, 18), { "text-max-width": 7 }),
    paint: { ...WATER_NAME_INK, "text-opacity": 0.94 },
  }),
];
