import type { MapLayer } from "../../../platform/map/types";
import { LIT_PLATE_PALETTE as lit } from "../palette";
import {
  byZoom,
  GLYPH_FONT_DEFAULT,
  GLYPH_FONT_ITALIC,
  GLYPH_FONT_PLACE,
  HALO,
  is,
  type LayerParts,
  layer,
  STRONG_NAME_COLOR,
  title,
  WATER_NAME_COLOR,
  when,
} from "./expressions";

const FOCUSED = is("focused", 1);
const SEA = is("tone", "sea");
const LEG = { "line-color": lit.amberDeep, "line-width": byZoom(4, 2, 8, 2.9, 11.5, 3.6) };
const FREE_LABEL = { "text-max-width": 8, "text-padding": 6 };
const FREE_LABEL_COLOR = when(SEA, WATER_NAME_COLOR, STRONG_NAME_COLOR);

const STOP = {
  "circle-color": when(FOCUSED, lit.amber, "rgb(255, 249, 238)"),
  "circle-stroke-color": lit.amberDeep,
};
/** A journey may come back to a town. */
const FOCUSED_ON_TOP = { "circle-sort-key": when(FOCUSED, 1, 0) };
const NAME_AND_DETAIL = [
  "format",
  ["get", "title"],
  {},
  "\n",
  {},
  ["get", "detail"],
  { "font-scale": 0.78 },
];
const CAPTION = {
  "text-field": when(["has", "detail"], NAME_AND_DETAIL, ["format", ["get", "title"], {}]),
  "text-variable-anchor": ["left", "right", "top", "bottom"],
  "text-justify": "auto",
};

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

export const WAYPOINT_LAYERS: readonly MapLayer[] = [
  layer("waypoints-halo", "circle", "waypoints", {
    filter: FOCUSED,
    paint: {
      "circle-radius": byZoom(4, 12, 8, 16, 11.5, 21),
      "circle-color": lit.amber,
      "circle-opacity": 0.2,
    },
  }),
  layer("waypoints-ring", "circle", "waypoints", {
    filter: FOCUSED,
    paint: {
      "circle-radius": byZoom(4, 8, 8, 10, 11, 11),
      "circle-color": "rgba(0, 0, 0, 0)",
      "circle-stroke-color": lit.amberDeep,
      "circle-stroke-width": byZoom(4, 1, 8, 1.2, 11, 1.4),
    },
  }),
  layer("waypoints", "circle", "waypoints", {
    layout: FOCUSED_ON_TOP,
    paint: { ...STOP, "circle-radius": byZoom(4, 5, 8, 6.4, 11, 7.4), "circle-stroke-width": 1.2 },
  }),
  layer("waypoint-numbers", "symbol", "waypoints", {
    ...stopNumber("order", byZoom(4, 7, 8, 8.5, 11, 9.5)),
  }),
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
  layer("waypoint-names", "symbol", "waypoints", {
    layout: title(GLYPH_FONT_PLACE, byZoom(4, 11, 8, 13.5, 11, 15), {
      ...CAPTION,
      "text-radial-offset": 1.25,
      "text-max-width": 13,
      "text-padding": 6,
      "symbol-sort-key": ["get", "order"],
    }),
    paint: { ...HALO, "text-color": lit.ink },
  }),
];

export function buildRouteStopLayers(isPreview: boolean): MapLayer[] {
  const sized = (fixed: number, ...stops: number[]) => (isPreview ? fixed : byZoom(...stops));
  return [
    layer("route-stops", "circle", "route-stops", {
      layout: FOCUSED_ON_TOP,
      paint: {
        ...STOP,
        "circle-radius": sized(7.4, 4.8, 6.2, 6.5, 6.8, 8, 7.4, 11, 8.4),
        "circle-stroke-width": sized(1.4, 4.8, 1.2, 8, 1.5, 11, 1.8),
      },
    }),
    layer("route-stop-numbers", "symbol", "route-stops", {
      filter: is("ordered", 1),
      ...stopNumber("stopOrder", sized(8.2, 4.8, 7.2, 6.5, 7.7, 8, 8.3, 11, 9.2)),
    }),
    layer("route-stop-labels", "symbol", "route-stops", {
      layout: title(GLYPH_FONT_PLACE, sized(9.8, 4.8, 11, 8, 13.5, 11, 15), {
        ...CAPTION,
        "text-letter-spacing": 0.01,
        "text-radial-offset": isPreview ? 1.12 : 1.18,
        "text-max-width": 8,
        "text-padding": isPreview ? 3 : 5,
        "symbol-sort-key": ["get", "stopOrder"],
      }),
      paint: { ...HALO, "text-color": lit.ink },
    }),
  ];
}

function stopNumber(property: string, size: unknown): LayerParts {
  return {
    layout: title(GLYPH_FONT_DEFAULT, size, {
      "text-field": ["to-string", ["get", property]],
      "text-allow-overlap": true,
      "text-ignore-placement": true,
    }),
    paint: { "text-color": when(FOCUSED, "#FFF9EE", lit.inkSoft) },
  };
}
