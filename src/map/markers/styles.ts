import type { TimedMotion } from "../../platform/motion/types";
import { shadowStyle } from "../../platform/view/shadow";
import { createStyleSheet } from "../../platform/view/style-sheet";
import { paperEasing } from "../../ui/paper/paper-easing";
import { fonts } from "../../ui/theme/theme";
import { LIT_PLATE_PALETTE } from "../model/palette";

// What lies on the map is lit like the map, in every theme.
const { amberDeep, ink, inkSoft, shadow } = LIT_PLATE_PALETTE;

/** Amber for small letters on the paper of a slip. */
export const SLIP_INK = `color-mix(in srgb, ${amberDeep} 56%, ${ink})`;

export const PAPER_EDGE_COLOR = "rgba(74, 63, 49, 0.2)";
/** Any fainter, and a line of one pixel is lost on the relief. */
export const THREAD_COLOR = "rgba(184, 122, 36, 0.9)";
export const SETTLE: TimedMotion = { duration: 200, easing: paperEasing };

export const paperStyles = createStyleSheet({
  column: { alignItems: "center" },
  paper: {
    ...shadowStyle({ color: shadow, opacity: 0.22, blur: 20, y: 8 }),
    backgroundColor: "#FFF9EE",
    border: `1px solid ${PAPER_EDGE_COLOR}`,
    overflow: "hidden",
  },
  slipText: { flex: 1, gap: 3, padding: "12px 13px", justifyContent: "center" },
  eyebrow: {
    fontFamily: fonts.sans,
    fontSize: 9,
    fontWeight: 800,
    letterSpacing: 0.9,
    textTransform: "uppercase",
    color: SLIP_INK,
  },
  title: {
    fontFamily: fonts.sansCondensed,
    fontSize: 21,
    fontWeight: 700,
    lineHeight: 23,
    color: ink,
  },
  reading: { fontFamily: fonts.reading, fontSize: 13, lineHeight: 17, color: inkSoft },
  tether: { width: 1, height: 24, backgroundColor: THREAD_COLOR },
});
