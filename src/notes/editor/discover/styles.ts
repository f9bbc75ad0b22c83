import { HAIRLINE_WIDTH } from "../../../platform/view/hairline";
import { createPaperStyles } from "../../../ui/theme/paper-styles";

export const discoverStyles = createPaperStyles(({ colors, fonts }) => {
  const rule = `${HAIRLINE_WIDTH}px solid ${colors.sheetEdge}`;
  const row = { flexDirection: "row", alignItems: "center" } as const;
  const plain = { fontFamily: fonts.sans, fontSize: 13, lineHeight: 18, color: colors.inkSoft };
  const capitals = {
    ...plain,
    fontSize: 9.5,
    lineHeight: 13,
    fontWeight: "700",
    letterSpacing: 1,
    textTransform: "uppercase",
    color: colors.amberInk,
  } as const;
  return {
    handle: { height: 18, alignItems: "center", justifyContent: "flex-end", paddingBottom: 4 },
    grip: { width: 36, height: 4, borderRadius: 2, backgroundColor: colors.inkGhost, opacity: 0.5 },
    stageFrame: { overflow: "clip" },
    fill: { flex: 1 },
    message: { ...plain, fontSize: 14, lineHeight: 20, padding: "18px 16px" },
    result: { gap: 2, padding: "10px 16px", borderBottom: rule },
    flush: { paddingLeft: 0, paddingRight: 0 },
    shaded: { backgroundColor: colors.inkWash },
    resultHead: {
      flexDirection: "row",
      alignItems: "baseline",
      justifyContent: "space-between",
      gap: 12,
    },
    resultTitle: {
      fontFamily: fonts.reading,
      fontSize: 18,
      lineHeight: 23,
      fontWeight: "600",
      color: colors.ink,
    },
    capitals,
    summary: plain,
    back: { ...row, gap: 4, marginLeft: "auto", color: colors.inkSoft },
    backLabel: { ...capitals, color: colors.inkSoft },
    preview: { gap: 10, alignItems: "flex-start" },
    inset: { padding: "12px 16px 14px" },
    badge: { ...capitals, padding: "3px 8px", borderRadius: 10, backgroundColor: colors.amberWash },
    body: {
      alignSelf: "stretch",
      fontFamily: fonts.reading,
      fontSize: 17,
      lineHeight: 24,
      color: colors.ink,
    },
    open: {
      ...row,
      gap: 6,
      height: 36,
      padding: "0 14px",
      borderRadius: 18,
      backgroundColor: colors.amberInk,
      color: colors.onAmber,
    },
    openLabel: { ...plain, fontWeight: "700", color: colors.onAmber },
    pressed: { opacity: 0.78 },
    dock: { padding: "8px 12px 10px", borderTop: rule },
    bar: {
      ...row,
      gap: 8,
      height: 40,
      padding: "0 12px",
      borderRadius: 12,
      backgroundColor: colors.linen2,
      color: colors.inkSoft,
    },
    field: {
      flex: 1,
      alignSelf: "stretch",
      fontFamily: fonts.sans,
      fontSize: "16px",
      color: colors.ink,
    },
  };
});
