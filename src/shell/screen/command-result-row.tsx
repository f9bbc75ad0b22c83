import { BookOpen, FileText, Sparkles, UserRound, WholeWord } from "lucide-react";
import type { ReactNode } from "react";
import { encodeUriText } from "../../core/uri";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import type { SearchResult } from "../../repositories/discover/search-results";
import { createThemedStyles } from "../../ui/theme/live-styles";

interface CommandResultRowProps {
  readonly result: SearchResult;
  readonly onOpen: (href: string) => void;
}

const GLYPHS = {
  passage: BookOpen,
  theme: Sparkles,
  word: WholeWord,
  subject: UserRound,
  resource: FileText,
};

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: { flexDirection: "row", gap: 12, margin: "0 -8px", padding: "10px 8px", borderRadius: 14 },
  pressed: { backgroundColor: colors.accentSurfaceMuted },
  glyph: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    border: `1px solid ${colors.border}`,
    borderRadius: 10,
    backgroundColor: colors.surface,
    color: colors.accentInk,
  },
  copy: { flex: 1, gap: 2, fontFamily: fonts.sans, color: colors.textMuted },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { fontFamily: fonts.reading, fontSize: 20, lineHeight: 24, color: colors.text },
  badge: {
    flexShrink: 0,
    maxWidth: 92,
    padding: "2px 8px",
    borderRadius: 999,
    backgroundColor: colors.accentSurfaceMuted,
    fontSize: 11,
    fontWeight: 600,
    color: colors.textWarmMuted,
  },
  meta: { fontSize: 10.5, fontWeight: 600, letterSpacing: 0.9, textTransform: "uppercase" },
  summary: { fontSize: 13.5, lineHeight: 19, color: colors.textBody },
}));

export function CommandResultRow({ result, onOpen }: CommandResultRowProps): ReactNode {
  const { kind, id, title, badge, meta, summary, href } = result;
  return (
    <Pressable
      testID={`mobile-command-result-${kind}-${encodeUriText(id)}`}
      accessibilityLabel={`Open ${title}`}
      onPress={() => onOpen(href)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.glyph}>
        <Icon glyph={GLYPHS[kind]} size={17} strokeWidth={1.8} />
      </View>
      <View style={styles.copy}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {badge && (
            <Text numberOfLines={1} style={styles.badge}>
              {badge}
            </Text>
          )}
        </View>
        {meta && (
          <Text numberOfLines={1} style={styles.meta}>
            {meta}
          </Text>
        )}
        {summary && (
          <Text numberOfLines={2} style={styles.summary}>
            {summary}
          </Text>
        )}
      </View>
    </Pressable>
  );
}
