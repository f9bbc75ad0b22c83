import { Search, X } from "lucide-react";
import { type ReactNode, useState } from "react";
import { easeInOutCubic } from "../../platform/motion/easing";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { TextInput } from "../../platform/view/text-input";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";

/** How books make room for the chapters of the one that opens. */
export const SHELF_MOTION = { duration: 280, easing: easeInOutCubic };

interface BookSearchFieldProps {
  readonly query: string;
  readonly placeholder: string;
  readonly onChangeQuery: (text: string) => void;
  readonly onSubmit: () => void;
}

// Not in the style sheet, whose scale would take it below the size at which phones zoom in.
const FIELD_SIZE: Style = { fontSize: 19 };

export function BookSearchField(props: BookSearchFieldProps): ReactNode {
  const { query, placeholder, onChangeQuery, onSubmit } = props;
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.row, isFocused && styles.rowFocused]}>
      <Icon glyph={Search} size={17} color={isFocused ? colors.accent : colors.textMuted} />
      <TextInput
        accessibilityLabel="Find a book or a chapter"
        value={query}
        placeholder={placeholder}
        placeholderTextColor={colors.textMuted}
        autoCapitalize="none"
        autoCorrect={false}
        returnKey="search"
        style={[styles.field, FIELD_SIZE]}
        onChangeText={onChangeQuery}
        onSubmit={onSubmit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {query.trim() !== "" && (
        <Pressable
          accessibilityLabel="Clear search"
          hitSlop={8}
          style={styles.clear}
          onPress={() => onChangeQuery("")}
        >
          <Icon glyph={X} size={14} color={colors.textMuted} />
        </Pressable>
      )}
    </View>
  );
}

export function NoBooksCard({ advice }: { readonly advice: string }): ReactNode {
  return (
    <View role="status" style={styles.card}>
      <Text style={styles.title}>No books match that search.</Text>
      <Text style={styles.advice}>{advice}</Text>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderBottom: `1px solid ${colors.borderStrong}`,
  },
  rowFocused: { borderBottomColor: colors.accent },
  field: { flex: 1, height: 44, fontFamily: fonts.readingItalic, color: colors.text },
  clear: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: colors.surfaceMuted,
  },
  card: {
    gap: 6,
    padding: 18,
    borderRadius: 18,
    border: `1px solid ${colors.border}`,
    backgroundColor: colors.surface,
  },
  title: { fontFamily: fonts.reading, fontSize: 21, lineHeight: 26, color: colors.text },
  advice: { fontFamily: fonts.sans, fontSize: 14, lineHeight: 20, color: colors.textMuted },
}));
