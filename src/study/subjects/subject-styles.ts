import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { DETAIL_FINE, DETAIL_GROUP_LABEL, DETAIL_META } from "../../ui/rich-text/detail-type";
import { getLinkStyle } from "../../ui/rich-text/prose-style";
import { createThemedStyles } from "../../ui/theme/live-styles";

export const subjectStyles = createThemedStyles(({ colors, fonts }) => {
  const quiet = { fontFamily: fonts.sans, color: colors.textMuted };
  const link = getLinkStyle(colors.borderAccent);
  return {
    scriptureReference: link,
    inlineReference: link,
    lexicon: link,
    column: { gap: 18 },
    section: { gap: 10 },
    divided: { paddingTop: 16, borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}` },
    label: { ...DETAIL_GROUP_LABEL, ...quiet, letterSpacing: 1.15, textTransform: "uppercase" },
    facts: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
    fact: {
      ...DETAIL_META,
      padding: "5px 11px",
      borderRadius: 999,
      border: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
      backgroundColor: colors.surfaceMuted,
      fontFamily: fonts.sans,
      color: colors.textBody,
    },
    loading: { flexDirection: "row", alignItems: "center", gap: 10 },
    aside: { ...quiet, fontSize: 13, lineHeight: 19 },
    source: { ...DETAIL_FINE, ...quiet, fontWeight: 700 },
    readMore: { minHeight: 40 },
    card: {
      minHeight: 64,
      flexDirection: "row",
      alignItems: "center",
      gap: 12,
      padding: "11px 14px",
      borderRadius: 14,
      border: `1px solid ${colors.borderStrong}`,
      backgroundColor: colors.surface,
    },
    pressed: { opacity: 0.72 },
    cardCopy: { flex: 1, gap: 2 },
    cardTitle: {
      fontFamily: fonts.reading,
      fontSize: 18,
      lineHeight: 22,
      fontWeight: 600,
      color: colors.text,
    },
    cardSummary: { ...DETAIL_META, ...quiet, fontWeight: 400, color: colors.textBody },
  };
});
