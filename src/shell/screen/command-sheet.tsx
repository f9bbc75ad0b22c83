import { Search } from "lucide-react";
import { type ReactNode, useEffect, useRef } from "react";
import { router } from "../../platform/router/router";
import { afterDelay, onNextFrame } from "../../platform/system/schedule";
import { Icon } from "../../platform/view/icon";
import { Text } from "../../platform/view/text";
import type { TextInputHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { Spinner } from "../../ui/common/spinner";
import { SelvaSheetHost, type SelvaSheetRoute } from "../../ui/sheets/sheet-host";
import { SelvaSheetTextInput } from "../../ui/sheets/sheet-text-input";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { CommandResultRow } from "./command-result-row";
import { useCommandSearch } from "./use-command-search";

interface CommandFieldProps {
  readonly query: string;
  readonly onChangeQuery: (query: string) => void;
}

interface CommandSheetProps extends CommandFieldProps {
  readonly source: string;
  readonly onClose: () => void;
}

const SNAP_POINTS = ["68%", "92%"] as const;
const FOCUS_DELAY_MS = 220;

const SUBTITLES = new Map([
  ["discover", "Discover results first"],
  ["bible", "Study results from Discover"],
  ["notes", "Research results for your notes"],
  ["world", "People, places, and study resources"],
]);

const styles = createThemedStyles(({ colors, fonts }) => ({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginBottom: 12,
    padding: "0 14px",
    border: `1px solid ${colors.border}`,
    borderRadius: 16,
    backgroundColor: colors.surface,
  },
  input: { flex: 1, height: 48, fontFamily: fonts.sans, color: colors.text },
  body: { gap: 2 },
  status: { flexDirection: "row", alignItems: "center", gap: 10 },
  message: { padding: "10px 0", fontFamily: fonts.sans, fontSize: 14, color: colors.textMuted },
  error: { color: colors.dangerText },
}));

export function CommandSheet({ source, onClose, ...field }: CommandSheetProps): ReactNode {
  const { isLoading, results, error } = useCommandSearch(field.query);
  const open = (href: string) => {
    onClose();
    onNextFrame(() => router.navigate(href));
  };
  const route: SelvaSheetRoute = {
    key: "mobile-command-search",
    testID: "mobile-command-sheet",
    header: {
      headerVariant: "masthead",
      eyebrow: "Command K",
      title: "Search",
      titleFont: "reading",
      subtitle: getCommandSubtitle(source),
      closeAccessibilityLabel: "Close search",
    },
    leadingContent: <CommandField {...field} />,
    bodyStyle: styles.body,
    children: (
      <>
        <View accessibilityLive="polite">
          {isLoading && (
            <View style={styles.status}>
              <Spinner color={colors.accent} />
              <Text style={styles.message}>Searching</Text>
            </View>
          )}
          {error && <Text style={[styles.message, styles.error]}>{error}</Text>}
          {!isLoading && !error && results.length === 0 && (
            <Text style={styles.message}>{getEmptyMessage(field.query)}</Text>
          )}
        </View>
        {results.map((result) => (
          <CommandResultRow key={`${result.kind}:${result.id}`} result={result} onOpen={open} />
        ))}
      </>
    ),
  };
  return (
    <SelvaSheetHost
      visible
      routes={[route]}
      defaultSnapPoints={SNAP_POINTS}
      keyboardBehavior="interactive"
      onDismiss={onClose}
    />
  );
}

function CommandField({ query, onChangeQuery }: CommandFieldProps): ReactNode {
  const input = useRef<TextInputHandle>(null);
  useEffect(() => afterDelay(FOCUS_DELAY_MS, () => input.current?.focus()), []);
  return (
    <View style={styles.field}>
      <Icon glyph={Search} size={18} color={colors.textSubtle} />
      <SelvaSheetTextInput
        testID="mobile-command-input"
        inputRef={input}
        accessibilityLabel="Search Selvandrine"
        placeholder="Search Selvandrine"
        placeholderTextColor={colors.textMuted}
        autoCapitalize="none"
        autoCorrect={false}
        returnKey="search"
        value={query}
        onChangeText={onChangeQuery}
        // Outside the scaled styles: phones zoom in on a smaller field.
        style={[styles.input, { fontSize: 16 }]}
      />
    </View>
  );
}

function getCommandSubtitle(source: string): string {
  return SUBTITLES.get(source) ?? "Search themes, words, dictionary subjects, and resources";
}

function getEmptyMessage(query: string): string {
  return query.trim() ? "No Discover results found." : "Start typing to search Discover.";
}
