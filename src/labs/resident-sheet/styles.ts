import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { createThemedStyles } from "../../ui/theme/live-styles";

export const labStyles = createThemedStyles(({ colors, fonts }) => ({
  title: {
    fontFamily: fonts.sans,
    fontSize: 24,
    lineHeight: 30,
    fontWeight: 700,
    color: colors.text,
  },
  body: { fontFamily: fonts.serif, fontSize: 16, lineHeight: 25, color: colors.textBody },
  status: { fontFamily: fonts.mono, fontSize: 11, lineHeight: 16, color: colors.textMuted },
  row: { gap: 2, paddingBlock: 12, borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}` },
  input: {
    padding: "12px 14px",
    border: `1px solid ${colors.border}`,
    borderRadius: 12,
    fontFamily: fonts.sans,
    fontSize: 16,
    lineHeight: 22,
    color: colors.text,
    backgroundColor: colors.surface,
  },
}));
