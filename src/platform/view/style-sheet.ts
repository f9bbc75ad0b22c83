import type { Style } from "./types";

let typographyScale = 1;

/**
 * From now on every new style sheet has its font sizes and line heights multiplied by this factor,
 * rounded to one decimal. Sheets that exist keep their numbers.
 */
export function setTypographyScale(factor: number): void {
  typographyScale = factor;
}

/** Named styles that stay the same objects, so that their translation and their merges are cached. */
export function createStyleSheet<const Sheet extends Readonly<Record<string, Style>>>(
  sheet: Sheet,
): { readonly [Name in keyof Sheet]: Style } {
  if (typographyScale === 1) return sheet;
  const factor = typographyScale;
  const scaled = Object.entries(sheet).map(([name, style]) => [name, scaleType(style, factor)]);
  return Object.fromEntries(scaled);
}

function scaleType(style: Style, factor: number): Style {
  const { fontSize, lineHeight } = style;
  return {
    ...style,
    ...(typeof fontSize === "number" && { fontSize: toOneDecimal(fontSize * factor) }),
    ...(typeof lineHeight === "number" && { lineHeight: toOneDecimal(lineHeight * factor) }),
  };
}

function toOneDecimal(value: number): number {
  return Math.round(value * 10) / 10;
}
