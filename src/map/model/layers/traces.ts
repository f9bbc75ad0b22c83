import type { MapLayer } from "../../../platform/map/types";
import { LIT_PLATE_PALETTE as lit } from "../palette";
import {
  byZoom,
  GLYPH_FONT_DEFAULT,
  GLYPH_FONT_ITALIC,
  is,
  layer,
  STRONG_NAME_COLOR,
  title,
  WATER_NAME_COLOR,
  when,
} from "./expressions";

const SEA = is("tone", "sea");
const LEG = { "line-color": lit.amberDeep, "line-width": byZoom(4, 2, 8, 2.9, 11.5, 3.6) };
const FREE_LABEL = { "text-max-width": 8, "text-padding": 6 };
const FREE_LABEL_COLOR = when(SEA, WATER_NAME_COLOR, STRONG_NAME_COLOR);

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
    filter: is("italic", 0),
    layout: title(GLYPH_FONT_DEFAULT, byZoom(3.5, 11, 6, 14, 9, 17), {
      ...FREE_LABEL,
      "text-transform": when(SEA, "uppercase", "none"),
      "text-letter-spacing": when(SEA, 0.16, 0.01),
    }),
    paint: { "text-color": FREE_LABEL_COLOR, "text-opacity": 0.93 },
  }),
  layer("trace-labels-italic", "symbol", "trace-labels", {
    filter: is("italic", 1),
    layout: title(GLYPH_FONT_ITALIC, byZoom(3.5, 12, 6, 15, 9, 18), FREE_LABEL),
    paint: { "text-color": FREE_LABEL_COLOR, "text-opacity": 0.94 },
  }),
];
