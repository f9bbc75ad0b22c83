import { HAIRLINE_WIDTH } from "../../../platform/view/hairline";
import { shadowStyle } from "../../../platform/view/shadow";
import { createThemedStyles } from "../../../ui/theme/live-styles";
import { JOURNAL_GUTTER } from "../model/desk-widths";

export const RAIL_GUTTER = 16;

export const styles = createThemedStyles(({ colors, fonts }) => ({
  rail: {
    alignItems: "center",
    borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    backgroundColor: colors.surface,
    ...shadowStyle({ color: colors.shadow, opacity: 0.08, blur: 14, y: -4 }),
  },
  column: { width: "100%", maxWidth: 744, paddingLeft: RAIL_GUTTER, paddingRight: RAIL_GUTTER },
  conditions: {
    gap: 4,
    paddingTop: 7,
    paddingBottom: 7,
    borderBottom: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
  },
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: 50,
    borderBottom: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    fontFamily: fonts.sans,
    fontSize: "16px",
    color: colors.text,
  },
  count: {
    fontFamily: fonts.sans,
    fontSize: 12,
    fontWeight: 700,
    fontVariantNumeric: "tabular-nums",
    color: colors.textMuted,
  },
  close: { width: 30, height: 30, justifyContent: "center" },
  filters: { flexDirection: "row", gap: 7, paddingTop: 9, paddingBottom: 9 },
  space: { flexGrow: 1 },
  chip: {
    maxWidth: 210,
    padding: "6px 10px",
    gap: 6,
    borderRadius: 9,
    border: `1px solid ${colors.borderStrong}`,
    backgroundColor: colors.surface,
  },
  dashed: { borderStyle: "dashed" },
  chosen: { borderColor: colors.borderAccent, backgroundColor: colors.accentSurface },
  label: {
    flexShrink: 1,
    fontFamily: fonts.sans,
    fontSize: 13,
    lineHeight: 18,
    color: colors.textBody,
  },
  chosenLabel: { fontWeight: 700, color: colors.accentInk },
  save: { alignSelf: "flex-start", paddingTop: 5, paddingBottom: 5 },
  saveLabel: { fontWeight: 700, color: colors.successInk },
  recents: { paddingLeft: JOURNAL_GUTTER, paddingRight: JOURNAL_GUTTER },
  recent: { maxWidth: 220, borderRadius: 999 },
}));
