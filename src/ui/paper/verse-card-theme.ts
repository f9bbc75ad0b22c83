import type { MobileTheme } from "../theme/mobile-theme";

const DARK_COLORS = {
  sheet: "#211F19",
  sheetEdge: "#36342B",
  textPrimary: "#EAE4D6",
  textSecondary: "#B2AC9B",
  textMuted: "#847D6D",
  amber: "#E0A94A",
  amberStrong: "#D9A441",
  sage: "#8AA086",
  sageStrong: "#9DB39A",
  grain: "rgba(246, 243, 233, 0.028)",
} as const;

// Row styles are remembered by theme, so one theme must always give the same copy.
const darkThemes = new WeakMap<MobileTheme, MobileTheme>();

/** Every card that prints Scripture has the same warm paper in the dark. */
export function getSharedVerseCardTheme(theme: MobileTheme, dark: boolean): MobileTheme {
  if (!dark) return theme;
  const copy = darkThemes.get(theme) ?? { ...theme, color: { ...theme.color, ...DARK_COLORS } };
  darkThemes.set(theme, copy);
  return copy;
}
