import type { AppTheme } from "../ui/theme/appearance";
import { getSelvandrineMapPalette } from "./model/palette";

/** For the style sheets of what stands around a map. */
export function getMapLook({ dark, fonts }: AppTheme) {
  const palette = getSelvandrineMapPalette(dark);
  return {
    palette,
    fonts,
    dark,
    /** For small letters, for which the deep amber is too faint. */
    accent: dark ? palette.amber : "#8A5A16",
    bold: { fontFamily: fonts.sans, fontWeight: 700, color: palette.chromeTextMuted },
    display: {
      fontFamily: fonts.display,
      fontStyle: "italic",
      fontVariantNumeric: "lining-nums",
      color: palette.chromeText,
    },
    edge: { borderWidth: 1, borderStyle: "solid", borderColor: palette.chromeBorder },
    row: { flexDirection: "row", alignItems: "center" },
    centered: { alignItems: "center", justifyContent: "center" },
  } as const;
}
