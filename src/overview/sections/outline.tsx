import type { ReactNode } from "react";
import type { ChapterStudyPayload } from "../../contracts/chapter-study";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { DETAIL_COUNT } from "../../ui/rich-text/detail-type";
import { getReadingType } from "../../ui/rich-text/prose-style";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { formatVerseRange, getDisplaySections } from "../model/outline";
import { PRESSED } from "../styles";
import { Section } from "./section";

interface StructureSectionProps {
  readonly chapterStudy: ChapterStudyPayload;
  readonly onNavigateToVerse: (verse: number) => void;
}

export function ChapterOverviewStructureSection(props: StructureSectionProps): ReactNode {
  const rows = getDisplaySections(props.chapterStudy);
  if (rows.length === 0) return null;
  const longest = Math.max(
    ...rows.map((row) => formatVerseRange(row.startVerse, row.endVerse).length),
  );
  const rangeColumn = { minWidth: `max(56px, ${longest + 0.5}ch)` };
  return (
    <Section label="Chapter outline">
      <View>
        {rows.map(({ startVerse, endVerse, title }, index) => (
          <Pressable
            key={`${startVerse}-${endVerse}-${title}`}
            accessibilityLabel={`Go to verse ${startVerse}, ${title}`}
            style={({ pressed }) => [styles.row, index > 0 && styles.divided, pressed && PRESSED]}
            onPress={() => props.onNavigateToVerse(startVerse)}
          >
            <Text accessibilityHidden style={[styles.range, rangeColumn]}>
              {formatVerseRange(startVerse, endVerse)}
            </Text>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.onward}>›</Text>
          </Pressable>
        ))}
      </View>
    </Section>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 12, padding: "10px 0" },
  divided: { borderTop: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}` },
  range: {
    ...DETAIL_COUNT,
    fontFamily: fonts.sans,
    fontSize: 11,
    letterSpacing: 0.75,
    textTransform: "uppercase",
    color: colors.textMuted,
  },
  title: { ...getReadingType(15, 21), flex: 1, color: colors.text },
  onward: { fontFamily: fonts.sans, fontSize: 20, lineHeight: 21, color: colors.textMuted },
}));
