import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { DETAIL_COUNT, DETAIL_META, DETAIL_SECTION_LABEL } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";

/** What the pages of the detail sheet have in common. */
export const pageStyles = createThemedStyles(({ colors, fonts }) => {
  const quiet = { fontFamily: fonts.sans, color: colors.textMuted };
  const hairline = `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`;
  return {
    content: { gap: 18, padding: "14px 18px 24px" },
    aboveRail: { paddingBottom: 156 },
    aboveFooter: { paddingBottom: 32 },
    body: { gap: 22 },
    section: { gap: 10 },
    sectionHeader: { flexDirection: "row", alignItems: "center", gap: 10 },
    label: {
      ...DETAIL_SECTION_LABEL,
      ...quiet,
      flexShrink: 1,
      letterSpacing: 1.1,
      textTransform: "uppercase",
    },
    rule: { flex: 1, borderTop: hairline },
    count: { ...DETAIL_COUNT, ...quiet },
    meta: { ...DETAIL_META, ...quiet },
    source: {
      flexDirection: "row",
      alignItems: "baseline",
      gap: 8,
      paddingTop: 12,
      borderTop: hairline,
    },
    pressed: { opacity: 0.72 },
  };
});
