import type { ReactNode } from "react";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { SearchScopeChoice } from "../model/plan";
import { rowStyles } from "./row-styles";

interface ScopeTabsProps {
  readonly bookLabel: string;
  readonly scope: SearchScopeChoice;
  readonly isBookFromQuery: boolean;
  readonly onSelectScope: (scope: SearchScopeChoice) => void;
}

/** Where the command bar searches. */
export function ScopeTabs(props: ScopeTabsProps): ReactNode {
  const { bookLabel, scope, onSelectScope } = props;
  const tabs = [
    { value: "current", label: bookLabel, spoken: `Search ${bookLabel}` },
    { value: "all", label: "All books", spoken: "Search all books" },
  ] as const;
  return (
    <View style={styles.block}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ value, label, spoken }) => (
          <Pressable
            key={value}
            role="tab"
            testID={`scripture-command-scope-${value}`}
            accessibilityLabel={spoken}
            selected={value === scope}
            hitSlop={8}
            onPress={() => onSelectScope(value)}
            style={[styles.tab, value === scope && styles.selected]}
          >
            <Text>{label}</Text>
          </Pressable>
        ))}
      </View>
      {props.isBookFromQuery && (
        <Text style={rowStyles.small}>This book came from your query.</Text>
      )}
    </View>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  block: { gap: 6, paddingBottom: 4 },
  tabs: { flexDirection: "row", gap: 20 },
  tab: { padding: "4px 0", borderBottom: "2px solid transparent", fontSize: 14, lineHeight: 19 },
  selected: { borderBottomColor: colors.accent, fontWeight: 700, color: colors.text },
}));
