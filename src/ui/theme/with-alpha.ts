import { fadeColor } from "../../platform/view/fade-color";
import { byTheme } from "./theme-variables";

const VARIABLE = /^(?:var|color-mix)\(/;
const HEX = /^#(?:([\da-f])([\da-f])([\da-f])|([\da-f]{2})([\da-f]{2})([\da-f]{2})[\da-f]*)$/i;
const FUNCTION = /^rgba?\(\s*([\d.]+)\s*,\s*([\d.]+)\s*,\s*([\d.]+)/i;

/**
 * The same colour at another opacity, which may differ in the dark. A variable's is a share of its own,
 * and a text that is no colour comes back as it is.
 */
export function withAlpha(color: string, alpha: number, inDark = alpha): string {
  if (inDark !== alpha) return byTheme(withAlpha(color, alpha), withAlpha(color, inDark));
  if (VARIABLE.test(color)) return fadeColor(color, alpha);
  const hex = HEX.exec(color);
  const channels = hex
    ? hex
        .slice(1)
        .filter(Boolean)
        .map((digits) => Number.parseInt(digits.length === 1 ? digits + digits : digits, 16))
    : FUNCTION.exec(color)?.slice(1);
  return channels ? `rgba(${[...channels, alpha].join(", ")})` : color;
}
