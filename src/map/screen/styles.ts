import { createThemedStyles } from "../../ui/theme/live-styles";
import { getMapLook } from "../styles";

export const styles = createThemedStyles((theme) => {
  const { palette, fonts, bold, display, edge, row, centered } = getMapLook(theme);
  const pill = { ...edge, borderRadius: 999, backgroundColor: palette.chromeSurface };
  const upper = { ...bold, fontSize: 11, letterSpacing: 1, textTransform: "uppercase" } as const;
  const prose = {
    fontFamily: fonts.reading,
    fontStyle: "italic",
    color: palette.chromeTextMuted,
  } as const;
  const sides = (width: number) => ({ paddingLeft: width, paddingRight: width });
  return {
    screen: { flex: 1, backgroundColor: palette.sageWater },
    notReady: { ...centered, gap: 12, padding: 24 },
    pressed: { opacity: 0.78 },
    topBar: {
      ...row,
      position: "absolute",
      left: 16,
      right: 16,
      gap: 12,
      justifyContent: "space-between",
    },
    titlePill: { ...pill, ...row, ...sides(18), flexShrink: 1, minHeight: 52, gap: 12 },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.rust },
    title: { ...display, fontSize: 20, lineHeight: 22, paddingRight: 4 },
    subtitle: { ...bold, fontSize: 11, letterSpacing: 0.35 },
    close: { ...pill, ...centered, width: 42, height: 42 },
    terrainPill: { ...pill, ...row, position: "absolute", left: 12, padding: 4 },
    zoomPill: { ...pill, position: "absolute", right: 12, padding: 4 },
    zoomButton: { ...centered, width: 34, height: 38, borderRadius: 17 },
    sheet: {
      ...edge,
      borderTopLeftRadius: 26,
      borderTopRightRadius: 26,
      backgroundColor: palette.linen,
    },
    handle: { width: 42, height: 5, backgroundColor: palette.chromeBorder },
    column: { ...sides(22), paddingTop: 8, gap: 16 },
    section: { gap: 8 },
    eyebrow: upper,
    heading: { ...row, gap: 10 },
    rule: { flex: 1, height: 1, backgroundColor: palette.chromeBorder },
    headTitle: { ...display, fontSize: 30, lineHeight: 32 },
    prose: { ...prose, fontSize: 15, lineHeight: 21 },
    meta: { ...bold, fontWeight: 600, fontSize: 12, lineHeight: 18 },
    link: { ...bold, fontSize: 14, color: palette.amberDeep },
    chips: { ...row, gap: 8 },
    chip: {
      ...pill,
      ...centered,
      ...sides(12),
      minHeight: 34,
      backgroundColor: palette.chipSurface,
    },
    chipActive: {
      borderColor: palette.chipBorderActive,
      backgroundColor: palette.chipSurfaceActive,
    },
    chipText: { ...bold, fontSize: 12, color: palette.chipText },
    row: { ...row, gap: 10, minHeight: 40 },
    rowTitle: {
      fontFamily: fonts.display,
      fontWeight: 500,
      fontSize: 18,
      color: palette.chromeText,
    },
    rowDetail: { ...prose, fontSize: 14 },
    rowAside: { ...bold, fontWeight: 600, fontSize: 11, maxWidth: 88, textAlign: "right" },
  };
});
