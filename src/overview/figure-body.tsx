import type { ReactNode } from "react";
import type { ChapterStudyFigureCard } from "../contracts/chapter-study";
import { Pressable } from "../platform/view/pressable";
import { Text } from "../platform/view/text";
import { View } from "../platform/view/view";
import { createThemedStyles } from "../ui/theme/live-styles";
import { getFigureLinkedEntryLabel } from "./model/figures";
import { overviewStyles, PRESSED } from "./styles";

interface FigureDrillInProps {
  readonly figure: ChapterStudyFigureCard;
  readonly onOpenFigureLinkedEntry: (figure: ChapterStudyFigureCard) => void;
}

export function ChapterOverviewFigureDrillInContent(props: FigureDrillInProps): ReactNode {
  const { figure } = props;
  const entryLabel = getFigureLinkedEntryLabel(figure);
  return (
    <View style={{ gap: 12 }}>
      {figure.summary && <Text style={styles.summary}>{figure.summary}</Text>}
      {[...new Set(figure.paragraphs)].filter(Boolean).map((paragraph) => (
        <Text key={paragraph} style={overviewStyles.paragraph}>
          {paragraph}
        </Text>
      ))}
      {entryLabel && (
        <Pressable
          accessibilityLabel={entryLabel}
          hitSlop={4}
          style={({ pressed }) => [styles.button, pressed && PRESSED]}
          onPress={() => props.onOpenFigureLinkedEntry(figure)}
        >
          <Text style={styles.buttonLabel}>{entryLabel}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => {
  const bold = { fontFamily: fonts.sans, fontSize: 13, fontWeight: 700, lineHeight: 18 };
  return {
    summary: { ...bold, color: colors.text },
    button: {
      alignSelf: "flex-start",
      marginTop: 4,
      padding: "10px 16px",
      border: `1px solid ${colors.borderAccent}`,
      borderRadius: 999,
      backgroundColor: colors.accentSurface,
    },
    buttonLabel: { ...bold, color: colors.accentInk },
  };
});
