import type { Style } from "./types";

const SIDES = ["Top", "Right", "Bottom", "Left"] as const;
const CORNERS = ["TopLeft", "TopRight", "BottomRight", "BottomLeft"] as const;

/** In the order in which CSS reads several values. */
const LONGHANDS: ReadonlyMap<string, readonly string[]> = new Map([
  ["padding", SIDES.map((side) => `padding${side}`)],
  ["margin", SIDES.map((side) => `margin${side}`)],
  ["inset", ["top", "right", "bottom", "left"]],
  ["borderWidth", SIDES.map((side) => `border${side}Width`)],
  ["borderStyle", SIDES.map((side) => `border${side}Style`)],
  ["borderColor", SIDES.map((side) => `border${side}Color`)],
  ["borderRadius", CORNERS.map((corner) => `border${corner}Radius`)],
]);

/**
 * Names every side and corner by itself. Styles are merged and exchanged between renders, and React
 * would clear a whole border when only one side's own width goes.
 */
export function expandShorthands(style: Style): Style {
  if (!Object.keys(style).some((name) => LONGHANDS.has(name))) return style;
  const expanded: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(style)) {
    const longhands = LONGHANDS.get(name);
    const values = longhands && valuesOf(value);
    if (!longhands || !values) expanded[name] = value;
    else for (const [index, longhand] of longhands.entries()) expanded[longhand] = values(index);
  }
  return expanded;
}

/** The value for each place; null for a text that is not a plain list of up to four. */
function valuesOf(value: unknown): ((index: number) => unknown) | null {
  if (typeof value !== "string") return () => value;
  // A colour function or a sum holds blanks of its own.
  if (/[(/]/.test(value)) return /^[\w-]+\([^()]*\)$/.test(value) ? () => value : null;
  const [first, second = first, third = first, fourth = second] = value.trim().split(/\s+/);
  return (index) => [first, second, third, fourth][index];
}
