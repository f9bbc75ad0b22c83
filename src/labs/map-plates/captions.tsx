import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { SUBJECT_AMBER } from "./labels";

export const captionStyles = createThemedStyles(({ colors, fonts }) => ({
  block: { alignItems: "center", gap: 2, padding: "10px 20px 0" },
  strip: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    gap: 16,
    width: "100%",
    padding: "10px 20px 0",
  },
  ruled: { borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}` },
  words: { flexShrink: 1, gap: 2 },
  title: { fontFamily: fonts.display, fontSize: 26, lineHeight: 31, color: colors.text },
  meta: { fontFamily: fonts.sans, fontSize: 13, lineHeight: 19, color: colors.textMuted },
  kicker: {
    fontFamily: fonts.sans,
    fontSize: 11,
    lineHeight: 16,
    letterSpacing: 1,
    color: colors.textMuted,
  },
  action: {
    fontFamily: fonts.sans,
    fontSize: 13,
    lineHeight: 19,
    fontWeight: 700,
    color: SUBJECT_AMBER,
  },
}));

interface TitleBlockProps {
  readonly title: string;
  readonly meta: string;
}

export function TitleBlock({ title, meta }: TitleBlockProps): ReactNode {
  return (
    <View style={captionStyles.block}>
      <Text heading={2} style={captionStyles.title}>
        {title}
      </Text>
      <Text style={captionStyles.meta}>
        {meta} · <OpenAtlas />
      </Text>
    </View>
  );
}

interface CaptionStripProps {
  readonly kicker: string;
  readonly title: string;
  /** Below a straight edge. */
  readonly isRuled?: boolean;
}

export function CaptionStrip({ kicker, title, isRuled }: CaptionStripProps): ReactNode {
  return (
    <View style={[captionStyles.strip, isRuled && captionStyles.ruled]}>
      <View style={captionStyles.words}>
        <Text style={captionStyles.kicker}>{kicker}</Text>
        <Text heading={2} style={captionStyles.title}>
          {title}
        </Text>
      </View>
      <OpenAtlas />
    </View>
  );
}

/** Printed words, which lead nowhere. */
function OpenAtlas(): ReactNode {
  return <Text style={captionStyles.action}>Open Atlas</Text>;
}
