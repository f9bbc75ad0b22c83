import type { Style } from "../../platform/view/types";
import { colors, fonts } from "../theme/theme";

/** The name over the first screen of a tab. */
export const TAB_TITLE: Style = {
  fontFamily: fonts.display,
  fontSize: 34,
  lineHeight: 40,
  letterSpacing: -0.5,
  color: colors.text,
};
