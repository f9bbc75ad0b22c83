import type { CSSProperties } from "react";
import { toFontStack } from "../../platform/view/style";
import { createStyleSheet } from "../../platform/view/style-sheet";
import type { AppearanceSnapshot } from "../../ui/theme/appearance";
import {
  DIRECT_ANNOTATION_HIGHLIGHT_ALPHA,
  LEXICON_WORD_UNDERLINE_ALPHA,
  LINKED_NOTE_HIGHLIGHT_ALPHA,
} from "../../ui/theme/highlight-alpha";
import { getPaperColors } from "../../ui/theme/paper-theme";
import { scaleReadingMetric } from "../../ui/theme/reader-appearance";
import { ANDROID_TYPOGRAPHY_SCALE } from "../../ui/theme/typography-scale";
import { withAlpha } from "../../ui/theme/with-alpha";

const WASH_OPACITY = 0.92;
const POOL_OPACITY = WASH_OPACITY * 0.7;

/** The type of a list of verses, and the variables that `verse.css` reads. */
export function createVersePalette(
  appearance: AppearanceSnapshot,
): CSSProperties & Record<`--${string}`, string | number> {
  const { name, dark, colors, fonts } = appearance.theme;
  const scale = (size: number) => scaleReadingMetric(size, appearance.resolvedReaderAppearance);
  const { text } = createStyleSheet({ text: { fontSize: scale(18.5), lineHeight: scale(28) } });
  const paper = getPaperColors(name);
  const direct = DIRECT_ANNOTATION_HIGHLIGHT_ALPHA[name];
  const linked = LINKED_NOTE_HIGHLIGHT_ALPHA[name];
  return {
    fontFamily: toFontStack(fonts.reading),
    fontSize: text.fontSize,
    lineHeight: "var(--line)",
    "--line": `${text.lineHeight}px`,
    "--type-scale": ANDROID_TYPOGRAPHY_SCALE,
    "--sans": toFontStack(fonts.sans),
    "--mono": `ui-monospace, ${toFontStack(fonts.mono)}`,
    "--reading": colors.textReading,
    "--text": colors.text,
    "--body": colors.textBody,
    "--subtle": colors.textSubtle,
    "--count": dark ? colors.textMuted : colors.textSubtle,
    "--underline": withAlpha(colors.textSubtle, LEXICON_WORD_UNDERLINE_ALPHA[name]),
    "--accent": colors.accent,
    "--accent-deep": colors.accentDeep,
    "--accent-surface": colors.accentSurface,
    "--on-accent": colors.textOnAccent,
    "--glow": withAlpha(colors.accent, dark ? 0.42 : 0.26),
    "--sage": paper.sage,
    "--sheet": paper.sheet,
    "--sheet-edge": paper.sheetEdge,
    "--direct-wash": withAlpha(colors.accent, direct.wash * WASH_OPACITY),
    "--direct-pool": withAlpha(colors.accent, direct.pool * POOL_OPACITY),
    "--linked-wash": withAlpha(colors.textMuted, linked.wash * WASH_OPACITY),
    "--linked-pool": withAlpha(colors.textMuted, linked.pool * POOL_OPACITY),
  };
}
