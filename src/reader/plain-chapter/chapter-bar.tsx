import { ChevronDown, ChevronLeft, ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import {
  type ChapterLocation,
  formatChapterRef,
  getNextChapter,
  getPrevChapter,
} from "../../core/books";
import { router } from "../../platform/router/router";
import { useSafeAreaInsets } from "../../platform/system/safe-area";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";

const styles = createThemedStyles(({ colors, fonts }) => ({
  bar: { alignItems: "center", backgroundColor: colors.background, color: colors.textMuted },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    maxWidth: 720,
    height: 52,
    paddingLeft: 8,
    paddingRight: 8,
  },
  arrow: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  arrowAway: { opacity: 0.3 },
  place: {
    flexDirection: "row",
    flexShrink: 1,
    alignItems: "center",
    gap: 4,
    height: 44,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 22,
  },
  placePressed: { backgroundColor: colors.surfaceMuted },
  placeText: {
    fontFamily: fonts.sans,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 600,
    color: colors.text,
  },
}));

interface ChapterBarProps extends ChapterLocation {
  readonly onOpen: (target: ChapterLocation) => void;
}

/** Where one is in the Bible, with the way to the neighbours and to every other chapter. */
export function ChapterBar({ book, chapter, onOpen }: ChapterBarProps): ReactNode {
  const { top } = useSafeAreaInsets();
  const place = formatChapterRef({ book, chapter });
  return (
    <View role="navigation" accessibilityLabel="Chapters" style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <Arrow direction="previous" target={getPrevChapter(book, chapter)} onOpen={onOpen} />
        <Pressable
          testID="choose-chapter"
          accessibilityLabel={`${place}, choose another chapter`}
          style={({ pressed }) => [styles.place, pressed && styles.placePressed]}
          onPress={() => router.push("/bible/library")}
        >
          <Text numberOfLines={1} style={styles.placeText}>
            {place}
          </Text>
          <Icon glyph={ChevronDown} size={16} />
        </Pressable>
        <Arrow direction="next" target={getNextChapter(book, chapter)} onOpen={onOpen} />
      </View>
    </View>
  );
}

interface ArrowProps {
  readonly direction: "previous" | "next";
  readonly target: ChapterLocation | null;
  readonly onOpen: (target: ChapterLocation) => void;
}

const ARROWS = {
  previous: { glyph: ChevronLeft, name: "Previous chapter", none: "No previous chapter" },
  next: { glyph: ChevronRight, name: "Next chapter", none: "No next chapter" },
} as const;

function Arrow({ direction, target, onOpen }: ArrowProps): ReactNode {
  const { glyph, name, none } = ARROWS[direction];
  return (
    <Pressable
      testID={`${direction}-chapter`}
      accessibilityLabel={target ? `${name}, ${formatChapterRef(target)}` : none}
      disabled={!target}
      style={[styles.arrow, !target && styles.arrowAway]}
      onPress={() => target && onOpen(target)}
    >
      <Icon glyph={glyph} size={22} strokeWidth={1.8} />
    </Pressable>
  );
}
