import type { ReactNode } from "react";
import { isolateHebrew } from "../../core/text";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { DETAIL_GROUP_LABEL, DETAIL_META } from "../../ui/rich-text/detail-type";
import { getReadingType } from "../../ui/rich-text/prose-style";
import { usePageState } from "../../ui/sheets/page-state";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { describeRelatedWords, type RelatedWord } from "../model/related-words";
import { ShowMore } from "./show-more";
import { useResolvedLexiconEntries } from "./use-resolved-words";

export interface RelatedWordsListProps {
  readonly related: readonly RelatedWord[];
  readonly onPressLexicon: (lexiconId: string) => void;
}

const FIRST_ROWS = 8;
const keptShowsAll = new WeakMap<object, boolean>();

const styles = createThemedStyles(({ colors, fonts }) => {
  const quiet = { fontFamily: fonts.sans, color: colors.textMuted };
  return {
    row: {
      minHeight: 44,
      flexDirection: "row",
      alignItems: "center",
      gap: 10,
      borderBottom: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    },
    pressed: { opacity: 0.72 },
    primary: { ...getReadingType(19, 25), flexShrink: 1, color: colors.text },
    secondary: { ...DETAIL_META, ...quiet },
    role: { ...DETAIL_GROUP_LABEL, ...quiet, marginLeft: "auto", textTransform: "uppercase" },
  };
});

export function RelatedWordsList({ related, onPressLexicon }: RelatedWordsListProps): ReactNode {
  const [showsAll, setShowsAll] = usePageState(keptShowsAll, false);
  const rows = describeRelatedWords(
    related,
    useResolvedLexiconEntries(related.map(({ id }) => id)),
  );
  return (
    <View>
      {(showsAll ? rows : rows.slice(0, FIRST_ROWS)).map(({ id, primary, secondary, role }) => (
        <Pressable
          key={id}
          testID={`lexicon-related-${id}`}
          accessibilityLabel={primary}
          accessibilityHint={secondary}
          onPress={() => onPressLexicon(id)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text style={styles.primary}>{isolateHebrew(primary)}</Text>
          <Text numberOfLines={1} style={styles.secondary}>
            {secondary}
          </Text>
          <Text style={styles.role}>{role}</Text>
        </Pressable>
      ))}
      <ShowMore hiddenCount={rows.length - FIRST_ROWS} showsAll={showsAll} onChange={setShowsAll} />
    </View>
  );
}
