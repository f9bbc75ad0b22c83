import { ChevronLeft } from "lucide-react";
import { type ReactNode, useCallback } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getBibleTextLabelSync } from "../../repositories/scripture/text-label";
import { getLexiconEntryById } from "../../repositories/words/lexicon-contexts";
import { useRead } from "../../ui/common/use-read";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { LemmaHit } from "../model/hits";
import { buildLemmaPreview } from "../model/lemma-preview";
import { isHebrewLemma } from "../model/result-text";
import { rowStyles } from "./row-styles";

interface LemmaPreviewProps {
  readonly hit: LemmaHit;
  readonly onBack: () => void;
}

/** A first look at the word behind a group, without leaving the search. */
export function LemmaPreview({ hit, onBack }: LemmaPreviewProps): ReactNode {
  const { searchLemmaId: id } = hit;
  const entry = useRead(useCallback(() => getLexiconEntryById(id), [id]));
  const word = buildLemmaPreview(
    hit,
    entry.kind === "ready" ? entry.value : null,
    getBibleTextLabelSync(),
  );
  const noMeaning =
    entry.kind === "loading"
      ? "Loading word details…"
      : "No fuller definition is available offline.";
  return (
    <View testID="scripture-search-preview" style={styles.preview}>
      <Pressable
        accessibilityLabel="Back to search results"
        hitSlop={8}
        onPress={onBack}
        style={[rowStyles.line, rowStyles.accent, styles.back]}
      >
        <Icon glyph={ChevronLeft} size={17} />
        <Text>Results</Text>
      </Pressable>
      <View>
        <View style={styles.head}>
          <Text heading={3} lang={isHebrewLemma(hit) ? "he" : "grc"} style={styles.headword}>
            {word.headword}
          </Text>
          {word.pronunciation && <Text style={rowStyles.small}>{word.pronunciation}</Text>}
        </View>
        {word.transliteration && <Text style={styles.transliteration}>{word.transliteration}</Text>}
      </View>
      <View style={rowStyles.rule} />
      <View style={styles.section}>
        <Text style={rowStyles.eyebrow}>MEANING</Text>
        <Text selectable style={styles.meaning}>
          {word.meaning || noMeaning}
        </Text>
        {word.domains && <Text style={rowStyles.small}>{word.domains}</Text>}
      </View>
      <View style={styles.section}>
        <Text style={rowStyles.eyebrow}>RENDERINGS</Text>
        {word.renderings.map((line) => (
          <Text key={line} style={styles.rendering}>
            {line}
          </Text>
        ))}
      </View>
      {word.count && <Text style={rowStyles.small}>{word.count}</Text>}
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  preview: { gap: 14, paddingTop: 4 },
  back: {
    alignSelf: "flex-start",
    minHeight: 28,
    gap: 2,
    marginLeft: -4,
    paddingRight: 6,
    borderRadius: 8,
    fontSize: 14,
    fontWeight: 600,
  },
  head: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between", gap: 12 },
  headword: {
    flexShrink: 1,
    fontFamily: fonts.reading,
    fontSize: 36,
    lineHeight: 46,
    fontWeight: 700,
    color: colors.successInk,
  },
  transliteration: { fontFamily: fonts.readingItalic, fontSize: 18, color: colors.textBody },
  section: { gap: 5 },
  meaning: { fontFamily: fonts.reading, fontSize: 20, lineHeight: 27, color: colors.textReading },
  rendering: { fontSize: 15, lineHeight: 21, color: colors.textBody },
}));
