import type { MapLayer } from "../../../platform/map/types";
import { LIT_PLATE_PALETTE as lit } from "../palette";
import {
  all,
  byZoom,
  GLYPH_FONT_DEFAULT,
  GLYPH_FONT_PLACE,
  HALO,
  is,
  layer,
  title,
  when,
} from "./expressions";

const SELECTED = is("selected", 1);
const UNSELECTED = is("selected", 0);
const MARKER = is("renderMode", "marker");
const RANK = ["get", "labelRank"];
const BY_RANK = { "symbol-sort-key": ["-", 100, RANK] };
const STRONG_NAME = "rgba(54, 46, 35, 0.94)";

export const AREA_LAYERS: readonly MapLayer[] = [
  layer("feature-areas-fill", "fill", "areas", {
    paint: {
      "fill-color": when(SELECTED, lit.amber, "rgb(125, 106, 76)"),
      "fill-opacity": when(SELECTED, 0.18, when(is("major", 1), 0.03, 0.08)),
    },
  }),
  layer("feature-areas-edge-band", "line", "areas", {
    filter: all(UNSELECTED, is("major", 1)),
    paint: {
      "line-color": "rgba(178, 128, 44, 0.22)",
      "line-width": byZoom(4, 2.5, 6, 4, 9, 7),
      "line-blur": byZoom(4, 3, 6, 5, 9, 8),
    },
  }),
];

export const PLACE_LAYERS: readonly MapLayer[] = [
  // Lowest of the names, so that a region gives way to its towns.
  layer("region-labels", "symbol", "places", {
    filter: all(UNSELECTED, is("major", 1)),
    layout: title(GLYPH_FONT_DEFAULT, byZoom(3, 9, 7, 14.5), {
      ...BY_RANK,
      "text-transform": "uppercase",
      "text-letter-spacing": byZoom(3, 0.22, 7, 0.4),
      "text-max-width": 9,
      "text-padding": 4,
    }),
    paint: { ...HALO, "text-color": "rgba(80, 69, 54, 0.78)", "text-opacity": 0.92 },
  }),
  layer("place-marks", "circle", "places", {
    filter: all(UNSELECTED, MARKER),
    paint: {
      "circle-radius": byZoom(2, 2.2, 6, 3, 9, 3.8),
      "circle-color": lit.ink,
      "circle-opacity": 0.68,
      "circle-stroke-width": 1,
      "circle-stroke-color": "rgba(250, 245, 235, 0.72)",
    },
  }),
  layer("feature-points-halo", "circle", "places", {
    filter: all(SELECTED, MARKER),
    paint: {
      "circle-radius": byZoom(4, 12, 8, 16, 11.5, 21),
      "circle-color": lit.amber,
      "circle-opacity": 0.22,
    },
  }),
  layer("feature-points", "circle", "places", {
    filter: all(SELECTED, MARKER),
    paint: { "circle-radius": byZoom(4, 6, 8, 7.6, 11.5, 9), "circle-color": lit.amberDeep },
  }),
  nameLayer("town", ["<", RANK, 80], byZoom(3.5, 11, 7, 15, 11.5, 17), "rgba(70, 60, 47, 0.86)"),
  nameLayer(
    "city",
    all([">=", RANK, 80], ["<", RANK, 94]),
    byZoom(3, 12, 7, 16.5, 11.5, 18.5),
    STRONG_NAME,
  ),
  nameLayer("capital", [">=", RANK, 94], byZoom(3, 12, 7, 17, 11.5, 19.5), STRONG_NAME, {
    "text-transform": "uppercase",
    "text-letter-spacing": 0.07,
  }),
  layer("feature-labels-selected", "symbol", "places", {
    filter: SELECTED,
    layout: title(GLYPH_FONT_PLACE, byZoom(3, 13, 7, 17.5, 11.5, 20), {
      "text-letter-spacing": 0.02,
      "text-anchor": "top",
      "text-offset": [0, 0.8],
      "text-allow-overlap": true,
      "text-max-width": 7,
    }),
    paint: { ...HALO, "text-color": STRONG_NAME },
  }),
];

function nameLayer(
  tier: string,
  ranks: unknown,
  size: unknown,
  color: string,
  more = {},
): MapLayer {
  return layer(`feature-labels-${tier}`, "symbol", "places", {
    filter: all(UNSELECTED, is("major", 0), ranks),
    layout: title(GLYPH_FONT_PLACE, size, {
      ...BY_RANK,
      "text-letter-spacing": 0.015,
      // A chapter's towns crowd on a phone: a name takes whichever side of its dot is free.
      "text-variable-anchor": ["top", "bottom", "left", "right"],
      "text-radial-offset": 0.55,
      "text-max-width": 7,
      ...more,
    }),
    paint: { ...HALO, "text-color": color },
  });
}
