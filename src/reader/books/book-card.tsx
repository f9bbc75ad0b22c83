import type { ReactNode } from "react";
import { abbreviateBook } from "../../core/books";
import { joinMetaLine } from "../../core/text";
import { MotionView } from "../../platform/motion/motion-view";
import { router } from "../../platform/router/router";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getBibleChapterHref } from "../../storage/links/app-links";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { byTheme } from "../../ui/theme/theme-variables";
import { formatChapterCount } from "./model/labels";
import type { ShelfBook, ShelfChapter } from "./model/shelves";
import { SHELF_MOTION } from "./search-parts";

interface BookCardProps {
  readonly entry: ShelfBook;
  readonly onToggle: (book: string) => void;
}

export function BookCard({ entry, onToggle }: BookCardProps): ReactNode {
  const { book, isOpen, isCurrent, isMatched, chapters } = entry;
  return (
    <MotionView layoutMotion={SHELF_MOTION} style={styles.book}>
      <Pressable
        expanded={isOpen}
        style={({ pressed }) => [
          styles.card,
          isOpen ? styles.cardOpen : isCurrent && styles.cardCurrent,
          isMatched && styles.cardMatched,
          pressed && styles.pressed,
        ]}
        onPress={() => onToggle(book)}
      >
        <View style={styles.words}>
          <Text style={styles.name}>{book}</Text>
          <Text style={styles.meta}>
            {joinMetaLine([abbreviateBook(book), formatChapterCount(book)])}
          </Text>
        </View>
        <Text accessibilityHidden style={styles.toggle}>
          {isOpen ? "−" : "+"}
        </Text>
      </Pressable>
      {isOpen && (
        <View style={styles.chips}>
          {chapters.map((place) => (
            <ChapterChip key={place.chapter} {...place} />
          ))}
        </View>
      )}
    </MotionView>
  );
}

function ChapterChip({ book, chapter, isCurrent, isMatched }: ShelfChapter): ReactNode {
  return (
    <Pressable
      style={({ pressed }) => [
        styles.chip,
        isCurrent && styles.chipCurrent,
        isMatched && styles.chipMatched,
        pressed && styles.pressed,
      ]}
      onPress={() => router.push(getBibleChapterHref(book, chapter))}
    >
      <Text style={[styles.number, (isCurrent || isMatched) && styles.numberMarked]}>
        {chapter}
      </Text>
    </Pressable>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => {
  const surface = {
    alignItems: "center",
    border: `1px solid ${colors.border}`,
    backgroundColor: colors.surface,
  };
  return {
    book: { gap: 10 },
    card: { ...surface, flexDirection: "row", padding: "12px 16px", borderRadius: 18 },
    cardOpen: { borderColor: colors.borderAccent, backgroundColor: colors.accentSurface },
    cardCurrent: { borderColor: colors.borderStrong, backgroundColor: colors.surfaceElevated },
    cardMatched: { borderColor: colors.borderAccent },
    pressed: { opacity: 0.88, transform: "scale(0.97)" },
    words: { flex: 1, gap: 2 },
    name: { fontFamily: fonts.reading, fontSize: 21, lineHeight: 24, color: colors.text },
    meta: {
      fontFamily: fonts.sans,
      fontSize: 12.5,
      color: byTheme(colors.textMuted, colors.textBody),
    },
    toggle: { fontFamily: fonts.sans, fontSize: 22, color: colors.textMuted },
    chips: {
      display: "grid",
      gridTemplateColumns: "repeat(auto-fill, minmax(46px, 1fr))",
      gap: 8,
      padding: "0 4px 4px",
    },
    chip: { ...surface, padding: "9px 0", borderRadius: 999 },
    chipCurrent: { borderColor: colors.accent, backgroundColor: colors.accentSurface },
    chipMatched: { borderColor: colors.borderAccent, backgroundColor: colors.surfaceElevated },
    number: {
      fontFamily: fonts.sans,
      fontSize: 14,
      fontWeight: 600,
      fontVariantNumeric: "tabular-nums",
      color: colors.textBody,
    },
    numberMarked: { fontWeight: 700, color: colors.accentInk },
  };
});
