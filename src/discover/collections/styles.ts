import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { createThemedStyles } from "../../ui/theme/live-styles";

export const panelStyles = createThemedStyles(({ colors, fonts }) => {
  const rule = `${HAIRLINE_WIDTH}px solid ${colors.border}`;
  return {
    panel: { flexGrow: 0, flexShrink: 0, fontFamily: fonts.sans },
    solo: { width: 306, borderRight: rule },
    lanes: { width: 232, borderRight: rule },
    refine: { width: 268, borderLeft: rule },
    line: {
      flexDirection: "row",
      alignItems: "center",
      gap: 12,
      paddingRight: 20,
      outlineOffset: -2,
    },
    pressed: { backgroundColor: colors.surfaceTint },
    count: {
      fontFamily: fonts.sans,
      fontSize: 12.5,
      fontVariantNumeric: "tabular-nums",
      color: colors.textMuted,
    },
    accent: { color: colors.accentInk },
    bold: { fontWeight: 700 },
  };
});
