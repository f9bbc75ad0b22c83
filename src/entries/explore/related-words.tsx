import { ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { isolateHebrew, joinMetaLine } from "../../core/text";
import { router } from "../../platform/router/router";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getWordHref } from "../../storage/links/study-links";
import { useResolvedLexiconEntries } from "../../study/words/use-resolved-words";
import { SearchDetailSection } from "../../ui/common/detail-section";
import { DETAIL_COUNT, DETAIL_META } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { buildRelatedRows } from "./model/related-rows";

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: "10px 0" },
  divided: { borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}` },
  pressed: { backgroundColor: colors.surfaceMuted },
  words: { flex: 1, gap: 2 },
  lemma: { fontFamily: fonts.serif, fontSize: 21, lineHeight: 28, color: colors.text },
  subline: { ...DETAIL_META, fontSize: 13, fontFamily: fonts.sans, color: colors.textMuted },
  code: { ...DETAIL_COUNT, fontFamily: fonts.sans, color: colors.textMuted },
}));

export function SearchWordRelatedSection(props: {
  readonly relatedIds: readonly string[];
}): ReactNode {
  const rows = buildRelatedRows(props.relatedIds, useResolvedLexiconEntries(props.relatedIds));
  if (rows.length === 0) return null;
  return (
    <SearchDetailSection label="Related words">
      <View>
        {rows.map(({ id, lemma, transliteration, gloss, code }, index) => (
          <Pressable
            key={id}
            accessibilityLabel={[lemma, transliteration, gloss].filter(Boolean).join(". ")}
            style={({ pressed }) => [
              styles.row,
              index > 0 && styles.divided,
              pressed && styles.pressed,
            ]}
            onPress={() => router.push(getWordHref(id))}
          >
            <View style={styles.words}>
              <Text numberOfLines={1} style={styles.lemma}>
                {isolateHebrew(lemma)}
              </Text>
              {(transliteration || gloss) && (
                <Text numberOfLines={2} style={styles.subline}>
                  {isolateHebrew(joinMetaLine([transliteration, gloss]))}
                </Text>
              )}
            </View>
            <Text style={styles.code}>{code}</Text>
            <Icon glyph={ChevronRight} size={16} color={colors.textMuted} />
          </Pressable>
        ))}
      </View>
    </SearchDetailSection>
  );
}
