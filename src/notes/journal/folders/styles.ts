import { HAIRLINE_WIDTH } from "../../../platform/view/hairline";
import { createThemedStyles } from "../../../ui/theme/live-styles";

export const styles = createThemedStyles(({ colors, fonts }) => {
  const line = { flexDirection: "row", alignItems: "center", gap: 10 } as const;
  const sans = { fontFamily: fonts.sans, color: colors.text };
  const small = { ...sans, fontSize: 12.5, lineHeight: 18, color: colors.textMuted };
  const hairline = `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`;
  const box = {
    ...line,
    minHeight: 46,
    paddingInline: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: "solid",
    borderColor: colors.borderStrong,
  };
  return {
    line,
    row: { ...line, minHeight: 48 },
    ruled: { borderBottom: hairline },
    box,
    fill: { flex: 1, minWidth: 0 },
    name: { ...sans, flexShrink: 1, fontSize: 15, lineHeight: 21 },
    strong: { fontWeight: 700 },
    input: { ...sans, flex: 1, minWidth: 0, fontSize: "16px", lineHeight: 44 },
    small,
    label: {
      ...small,
      fontSize: 11,
      fontWeight: 700,
      letterSpacing: 1,
      textTransform: "uppercase",
    },
    hint: { ...small, paddingBlock: 8 },
    footnote: { marginTop: 28, paddingTop: 14, borderTop: hairline },
    holds: {
      fontVariantNumeric: "lining-nums",
      fontFamily: fonts.display,
      fontSize: 26,
      lineHeight: 34,
      paddingBottom: 4,
      color: colors.text,
    },
    square: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  };
});
