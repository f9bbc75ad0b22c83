import { BookOpen } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { useLibraryProgress } from "../../ui/common/closed-library";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";

export function ChapterLoadingState(): ReactNode {
  return (
    <View style={styles.stack}>
      <PlaceholderVerse second="92%" third="74%" />
      <PlaceholderVerse second="74%" third="58%" />
      <View role="status" style={styles.hint}>
        <View style={styles.tile}>
          <Icon glyph={BookOpen} size={18} color={colors.textMuted} />
        </View>
        <Text style={styles.sentence}>
          {useLibraryProgress() ?? "Gathering the words for this chapter…"}
        </Text>
      </View>
    </View>
  );
}

function PlaceholderVerse(widths: { readonly second: string; readonly third: string }): ReactNode {
  return (
    <View style={styles.verse}>
      <View style={styles.number} />
      <View style={styles.lines}>
        <View style={styles.line} />
        <View style={[styles.line, { width: widths.second }]} />
        <View style={[styles.line, { width: widths.third }]} />
      </View>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => {
  const card = {
    flexDirection: "row",
    gap: 12,
    borderRadius: 22,
    backgroundColor: colors.surface,
  } as const;
  const bar = { borderRadius: 999, backgroundColor: colors.surfaceMuted };
  return {
    stack: { gap: 14, marginTop: 16 },
    verse: { ...card, padding: "14px 12px" },
    number: { ...bar, width: 22, height: 12, marginTop: 2 },
    lines: { flex: 1, gap: 10 },
    line: { ...bar, width: "92%", height: 16 },
    hint: { ...card, alignItems: "center", padding: 16, border: `1px solid ${colors.border}` },
    tile: {
      ...bar,
      width: 40,
      height: 40,
      borderRadius: 14,
      alignItems: "center",
      justifyContent: "center",
    },
    sentence: {
      flex: 1,
      fontFamily: fonts.reading,
      fontSize: 18,
      lineHeight: 24,
      color: colors.textMuted,
    },
  };
});
