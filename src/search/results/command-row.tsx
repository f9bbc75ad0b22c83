import { BookOpen, Copy, Info, type LucideIcon, Search, Share2, SquarePen } from "lucide-react";
import type { ReactNode } from "react";
import type { ReadingAnchor } from "../../core/references/reading-anchor";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { SearchResult } from "../model/hits";
import { getCompactTitle, getSupportingCopy } from "../model/result-text";
import { renderHighlightedExcerpt } from "./marked-excerpt";
import { rowStyles } from "./row-styles";
import type { ResultRowProps } from "./search-row";

const GLYPHS: Readonly<Record<SearchResult["kind"], LucideIcon | null>> = {
  open_passage: null,
  add_annotation: SquarePen,
  continue_note: SquarePen,
  start_note: SquarePen,
  open_chapter_study: Info,
  open_book_overview: Info,
  copy_anchor: Copy,
  share_anchor: Share2,
  search_text: Search,
  browse_book: BookOpen,
  browse_library: BookOpen,
};

export function CommandRow(props: ResultRowProps & { readonly anchor: ReadingAnchor }): ReactNode {
  const { result, index, isHighlighted, anchor, onSelect } = props;
  const glyph = GLYPHS[result.kind];
  const copy = getSupportingCopy(result, anchor);
  return (
    <Pressable
      testID={`scripture-command-result-${index}`}
      onPress={() => onSelect(result)}
      style={({ pressed }) => [rowStyles.row, styles.row, pressed && rowStyles.pressed]}
    >
      {glyph && (
        <View style={[styles.icon, isHighlighted && rowStyles.accent]}>
          <Icon glyph={glyph} size={17} strokeWidth={2.1} />
        </View>
      )}
      <View style={styles.copy}>
        <Text
          numberOfLines={1}
          style={[styles.title, !glyph && styles.passage, isHighlighted && rowStyles.accent]}
        >
          {getCompactTitle(result, anchor)}
        </Text>
        {copy && (
          <Text
            numberOfLines={glyph ? 2 : undefined}
            style={glyph ? rowStyles.small : styles.verse}
          >
            {renderHighlightedExcerpt(copy.excerpt, copy.highlightTerms, styles.mark)}
          </Text>
        )}
        {copy?.reason && <Text style={rowStyles.small}>{copy.reason}</Text>}
      </View>
    </Pressable>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 12 },
  icon: { width: 24, alignItems: "center" },
  copy: { flex: 1, gap: 2, padding: "10px 0" },
  title: { fontSize: 16, lineHeight: 21, fontWeight: 600, color: colors.text },
  passage: { fontSize: 15 },
  verse: {
    fontFamily: fonts.reading,
    fontSize: 17,
    lineHeight: 23,
    color: colors.textBody,
  },
  mark: { fontWeight: 600, color: colors.accentInk },
}));
