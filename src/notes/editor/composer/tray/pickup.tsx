import { Search } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../../../platform/view/icon";
import { Text } from "../../../../platform/view/text";
import { View } from "../../../../platform/view/view";
import { createPaperStyles } from "../../../../ui/theme/paper-styles";
import { paper } from "../../../../ui/theme/theme";
import { byTheme } from "../../../../ui/theme/theme-variables";
import type { PickupSuggestion } from "../../shared/model/note-facts";
import { WashButton } from "../wash-button";

interface PickupCardsProps {
  readonly suggestions: readonly PickupSuggestion[];
  readonly onChoose: (reference: string) => void;
}

const MOST_CARDS = 2;

const styles = createPaperStyles(({ colors, fonts }) => ({
  stage: { gap: 6, paddingInline: 16, paddingBlock: 14 },
  eyebrow: { color: colors.amberInk, fontSize: 10, fontWeight: 700, letterSpacing: 1.6 },
  hint: {
    color: colors.inkSoft,
    fontFamily: fonts.reading,
    fontStyle: "italic",
    fontSize: 15,
    lineHeight: 20,
  },
  cards: { flexDirection: "row", gap: 9, marginTop: 6 },
  card: {
    flex: 1,
    gap: 3,
    paddingInline: 12,
    paddingBlock: 10,
    border: `1px solid ${colors.sheetEdge}`,
    borderRadius: 11,
    backgroundColor: `rgba(255, 255, 255, ${byTheme(0.28, 0.03)})`,
  },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 6 },
  title: { color: colors.ink, fontSize: 14.5, fontWeight: 700 },
  sub: { color: colors.inkSoft, fontSize: 11 },
}));

/** Before anything is typed: this note's passage, and the chapter last read. */
export function PickupCards({ suggestions, onChoose }: PickupCardsProps): ReactNode {
  return (
    <View style={styles.stage} testID="note-editor-reference-pickup">
      <Text style={styles.eyebrow}>REFERENCE</Text>
      <Text style={styles.hint}>Type a reference — gen 1:3 · or pick up where you are</Text>
      <View style={styles.cards}>
        {suggestions.slice(0, MOST_CARDS).map(({ reference, hint }) => (
          <WashButton
            key={hint}
            style={styles.card}
            accessibilityLabel={`Use ${reference} — ${hint}`}
            onPress={() => onChoose(reference)}
            testID={`note-editor-reference-pickup-${encodeURIComponent(reference)}`}
          >
            <View style={styles.titleRow}>
              <Icon glyph={Search} size={13} color={paper.colors.amberStrong} />
              <Text numberOfLines={1} style={styles.title}>
                {reference}
              </Text>
            </View>
            <Text numberOfLines={1} style={styles.sub}>
              {hint}
            </Text>
          </WashButton>
        ))}
      </View>
    </View>
  );
}
