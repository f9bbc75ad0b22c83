import type { ReactNode } from "react";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import { createThemedStyles } from "../ui/theme/live-styles";
import { LeadRail } from "./sections/lead";
import { overviewStyles } from "./styles";

/** The shapes of a lead and of an outline. */
export function ChapterOverviewLoadingState(): ReactNode {
  const bar = (width: number | string, height: number) => (
    <View style={[styles.bar, { width, height }]} />
  );
  const row = (width: string) => (
    <View style={{ gap: 8 }}>
      {bar("24%", 10)}
      {bar(width, 12)}
    </View>
  );
  return (
    <View busy testID="chapter-overview-loading" style={{ gap: 18 }}>
      <LeadRail>
        {bar(84, 10)}
        {bar("90%", 12)}
        {bar("66%", 12)}
      </LeadRail>
      <View style={{ gap: 14 }}>
        {bar(70, 10)}
        {row("90%")}
        {row("66%")}
      </View>
    </View>
  );
}

interface MessageStateProps {
  readonly title: string;
  readonly body: string;
}

export function ChapterOverviewMessageState({ title, body }: MessageStateProps): ReactNode {
  return (
    <View role="status" style={{ gap: 6 }}>
      <Text style={styles.title}>{title}</Text>
      <Text style={overviewStyles.paragraph}>{body}</Text>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  bar: { borderRadius: 999, backgroundColor: colors.border },
  title: {
    fontFamily: fonts.sans,
    fontSize: 15,
    fontWeight: 700,
    lineHeight: 21,
    color: colors.text,
  },
}));
