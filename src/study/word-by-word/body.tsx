import { memo, type ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getBibleTextLabelSync } from "../../repositories/scripture/text-label";
import type { VerseSourceWord } from "../../repositories/words/verse-source-words";
import { Icon } from "../../ui/common/symbol-icon";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { mobileTheme } from "../../ui/theme/theme";
import { getEnglishValue, type LicensedEnglishColumn } from "./model/english-column";
import { buildDashNote, describeSource } from "./model/labels";
import {
  type ActiveWord,
  buildVerseSections,
  isActiveWord,
  type WordByWordVerse,
} from "./model/sections";
import { WordRow } from "./word-row";

export interface WordByWordBodyProps {
  readonly verses: readonly WordByWordVerse[];
  readonly sourceWords: readonly VerseSourceWord[];
  readonly activeWord?: ActiveWord | null | undefined;
  readonly englishColumn?: LicensedEnglishColumn | null | undefined;
  readonly onPressWord?: ((word: VerseSourceWord) => void) | undefined;
}

/** Verses word by word. Each verse stays at the top of the scroller while its words pass beneath. */
export const WordByWordSheetBody = memo(function WordByWordSheetBody(
  props: WordByWordBodyProps,
): ReactNode {
  const { sourceWords, activeWord, englishColumn = null } = props;
  const sections = buildVerseSections(props.verses, sourceWords);
  const { manuscript } = describeSource(props.verses);
  const hasDashes = sourceWords.some((word) => getEnglishValue(word, englishColumn) === null);
  if (sections.length === 0 && !hasDashes) return null;
  return (
    <View testID="word-by-word-body">
      {sections.map(({ verse: { verseId, verse, text }, words }) => (
        <View key={verseId}>
          <Text testID={`word-by-word-verse-${verse}`} heading={3} style={styles.verse}>
            <Text style={styles.number}>{verse}</Text> {text}
          </Text>
          <View testID={`word-by-word-rows-${verse}`}>
            {words.length === 0 && (
              <Text style={styles.missing}>{`The ${manuscript} does not have this verse.`}</Text>
            )}
            {words.map((word) => (
              <WordRow
                key={word.sourcePosition}
                word={word}
                english={getEnglishValue(word, englishColumn)}
                isActive={isActiveWord(word, activeWord)}
                onPressWord={props.onPressWord}
              />
            ))}
          </View>
        </View>
      ))}
      {hasDashes && (
        <View testID="word-by-word-dash-note" style={styles.note}>
          <View style={styles.noteIcon}>
            <Icon name="info.circle" size={12} />
          </View>
          <Text style={styles.noteText}>
            {buildDashNote(
              getBibleTextLabelSync(englishColumn?.translation),
              englishColumn !== null,
            )}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = createThemedStyles(({ colors, fonts }) => ({
  verse: {
    position: "sticky",
    top: 0,
    zIndex: 1,
    margin: "0 -8px",
    padding: "10px 8px",
    borderTop: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
    backgroundColor: mobileTheme.color.sheet,
    fontFamily: fonts.reading,
    fontSize: 16,
    lineHeight: 23,
    color: colors.textBody,
  },
  number: { fontFamily: fonts.sans, fontSize: 11, fontWeight: 700, color: colors.accentInk },
  missing: { padding: "4px 0 14px", fontFamily: fonts.sans, fontSize: 14, color: colors.textMuted },
  note: { flexDirection: "row", gap: 6, marginTop: 14 },
  noteIcon: { paddingTop: 1 },
  noteText: {
    flex: 1,
    fontFamily: fonts.sans,
    fontSize: 10.5,
    lineHeight: 15,
    color: colors.textMuted,
  },
}));
