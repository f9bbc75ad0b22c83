import type { AppTheme } from "../ui/theme/appearance";
import { getSelvandrineMapPalette } from "./model/palette";

/** For the style sheets of what stands around a map. */
export function getMapLook({ dark, fonts }: AppTheme) {
  const palette = getSelvandrineMapPalette(dark);
  return {
    palette,
    fonts,
    dark,
    bold: { fontFamily: fonts.sans, fontWeight: 700, color: palette.chromeTextMuted },
    display: { fontFamily: fonts.display, fontStyle: "italic", color: palette.chromeText },
    edge: { borderWidth: 1, borderStyle: "solid", borderColor: palette.chromeBorder },
    row: { flexDirection: "row", alignItems: "center" },
    centered: { alignItems: "center", justifyContent: "center" },
  } as const;
}
