import type { MapLayer } from "../../../platform/map/types";
import { LIT_PLATE_PALETTE } from "../palette";

type Properties = Readonly<Record<string, unknown>>;
type LayerParts = Omit<MapLayer, "id" | "type" | "source">;

export const GLYPH_FONT_DEFAULT = "DMSans";
export const GLYPH_FONT_ITALIC = "CormorantGaramondItalic";
export const GLYPH_FONT_PLACE = "RobotoCondensed";

/** Without it the relief eats the names. */
export const HALO = {
  "text-halo-color": LIT_PLATE_PALETTE.linen,
  "text-halo-width": 1.1,
  "text-halo-blur": 0.2,
};

export const layerId = (name: string) => `selvandrine-${name}`;

export function layer(
  name: string,
  type: MapLayer["type"],
  source: string,
  parts: LayerParts,
): MapLayer {
  const round = type === "line" && { layout: { "line-cap": "round", "line-join": "round" } };
  return { id: layerId(name), type, source, ...round, ...parts };
}

/** Zooms and values in turn; between them the value changes evenly. */
export const byZoom = (...stops: readonly unknown[]) => [
  "interpolate",
  ["linear"],
  ["zoom"],
  ...stops,
];
export const is = (property: string, value: string | number) => ["==", ["get", property], value];
export const all = (...conditions: readonly unknown[]) => ["all", ...conditions];
export const when = (condition: unknown, yes: unknown, no: unknown) => ["case", condition, yes, no];

export function title(font: string, size: unknown, more: Properties): Properties {
  return { "text-field": ["get", "title"], "text-font": [font], "text-size": size, ...more };
}
