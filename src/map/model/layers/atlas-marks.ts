import type { MapLayer } from "../../../platform/map/types";
import { ATLAS_BARE_MARK_MIN_ZOOM, ATLAS_SURVIVOR_MAX_ZOOM } from "../objects/tiers";
import { LIT_PLATE_PALETTE as lit } from "../palette";
import {
  below,
  besideDot,
  byZoom,
  GLYPH_FONT_PLACE,
  HALO,
  hitCircle,
  layer,
  roomFor,
  TOWN_NAME_COLOR,
  title,
} from "./expressions";

export const DOT = {
  "circle-radius": byZoom(2, 2.2, 6, 3, 9, 3.8),
  "circle-color": lit.ink,
  "circle-opacity": 0.68,
  "circle-stroke-width": 1,
  "circle-stroke-color": "rgba(250, 245, 235, 0.72)",
};

/** The best attested places take their room first. */
const BY_CHAPTERS = { "symbol-sort-key": ["-", ["get", "chapterCount"]] };

const SURVIVOR_LAYERS = [
  layer("survivor-hitbox", "circle", "survivor-names", { paint: hitCircle(16) }),
  layer("survivor-marks", "circle", "survivor-names", { paint: DOT }),
  layer("survivor-names", "symbol", "survivor-names", {
    layout: title(GLYPH_FONT_PLACE, byZoom(2, 10.5, 6, 14.5, 8, 16), {
      ...below(0.55),
      ...BY_CHAPTERS,
      "text-letter-spacing": 0.035,
      "text-padding": 4,
    }),
    paint: { ...HALO, "text-color": lit.ink, "text-opacity": 0.92 },
  }),
];

export const ATLAS_MARK_LAYERS: readonly MapLayer[] = [
  layer("bare-marks", "circle", "bare-marks", {
    minzoom: ATLAS_BARE_MARK_MIN_ZOOM,
    paint: {
      "circle-radius": byZoom(13, 2.2, 16, 3.2),
      "circle-color": lit.ink,
      "circle-opacity": 0.82,
    },
  }),
  ...SURVIVOR_LAYERS.map((each) => ({ ...each, maxzoom: ATLAS_SURVIVOR_MAX_ZOOM })),
];

/** A stack lies above the map and shows only a number. It would hide a name that stood close to its dot. */
export const STACK_NAME_LAYER = layer("stack-names", "symbol", "stack-names", {
  layout: title(GLYPH_FONT_PLACE, byZoom(5, 12, 9, 14), {
    ...besideDot(1.35),
    ...BY_CHAPTERS,
    "text-letter-spacing": 0.015,
    "text-padding": 1,
  }),
  paint: { ...HALO, "text-color": TOWN_NAME_COLOR },
});

export const STACK_ROOM_LAYER = layer("stack-room", "symbol", "stack-names", roomFor(26));
