import type { Style } from "../platform/view/types";
import { DETAIL_SECTION_LABEL } from "../ui/rich-text/detail-type";
import { getReadingType } from "../ui/rich-text/prose-style";
import { createThemedStyles } from "../ui/theme/live-styles";

/** Between a page's content and the sides of the sheet. */
export const SIDE_INSET = 18;
export const PRESSED: Style = { opacity: 0.78 };

/** What the pages and sections of the overview have in common. */
export const overviewStyles = createThemedStyles(({ colors, fonts }) => {
  const sides = { paddingLeft: SIDE_INSET, paddingRight: SIDE_INSET };
  return {
    content: { ...sides, paddingBottom: 36 },
    drillInContent: { ...sides, paddingBottom: 28 },
    label: {
      ...DETAIL_SECTION_LABEL,
      fontFamily: fonts.sans,
      letterSpacing: 1.1,
      textTransform: "uppercase",
      color: colors.accentInk,
    },
    paragraph: { ...getReadingType(15, 23), color: colors.textBody },
    fine: {
      fontFamily: fonts.sans,
      fontSize: 12,
      lineHeight: 18,
      color: colors.textMuted,
    },
  };
});
