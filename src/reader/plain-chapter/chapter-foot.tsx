import type { ReactNode } from "react";
import {
  type ChapterLocation,
  formatChapterRef,
  getNextChapter,
  getPrevChapter,
} from "../../core/books";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";

const styles = createThemedStyles(({ colors, fonts }) => ({
  foot: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 16,
    marginTop: 28,
    paddingTop: 12,
    borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
  },
  way: { flexShrink: 1, minHeight: 56, justifyContent: "center" },
  onwards: { alignItems: "flex-end", marginLeft: "auto" },
  pressed: { opacity: 0.5 },
  direction: { fontFamily: fonts.sans, fontSize: 13, lineHeight: 18, color: colors.textMuted },
  target: {
    fontFamily: fonts.displayStrong,
    fontSize: 22,
    lineHeight: 28,
    color: colors.text,
  },
}));

interface ChapterFootProps extends ChapterLocation {
  readonly onOpen: (target: ChapterLocation) => void;
}

/** The way on, where the reading ends. */
export function ChapterFoot({ book, chapter, onOpen }: ChapterFootProps): ReactNode {
  const previous = getPrevChapter(book, chapter);
  const next = getNextChapter(book, chapter);
  return (
    <View style={styles.foot}>
      {previous && <Way direction="Previous" target={previous} onOpen={onOpen} />}
      {next && <Way direction="Next" target={next} onOpen={onOpen} />}
    </View>
  );
}

interface WayProps {
  readonly direction: "Previous" | "Next";
  readonly target: ChapterLocation;
  readonly onOpen: (target: ChapterLocation) => void;
}

function Way({ direction, target, onOpen }: WayProps): ReactNode {
  return (
    <Pressable
      style={({ pressed }) => [
        styles.way,
        direction === "Next" && styles.onwards,
        pressed && styles.pressed,
      ]}
      onPress={() => onOpen(target)}
    >
      <Text style={styles.direction}>{direction}</Text>
      <Text style={styles.target}>{formatChapterRef(target)}</Text>
    </Pressable>
  );
}
