import { ChevronDown, Layers } from "lucide-react";
import type { ReactNode } from "react";
import { router } from "../../../platform/router/router";
import { Icon } from "../../../platform/view/icon";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { createThemedStyles } from "../../../ui/theme/live-styles";
import { RowButton } from "../controls";
import type { JournalScope } from "../model/browse-items";
import { SORT_LABELS } from "../model/sorts";
import type { Menu } from "./menus";
import type { Journal } from "./use-journal";

const styles = createThemedStyles(({ colors, fonts }) => ({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: "12px 18px",
    minHeight: 20,
  },
  rail: { flexGrow: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  word: {
    fontFamily: fonts.sans,
    fontSize: 10.5,
    fontWeight: 700,
    letterSpacing: 1.5,
    textTransform: "uppercase",
    color: colors.textMuted,
  },
  chosen: { color: colors.text },
  control: { color: colors.textMuted },
  focus: { color: colors.successInk },
  label: { fontFamily: fonts.sans, fontSize: 12, fontWeight: 600, color: "inherit" },
}));

/** Notes or prayers, and at its end the order of the list. */
export function ScopeRow({
  journal,
  sortMenu,
}: {
  readonly journal: Journal;
  readonly sortMenu: Menu;
}): ReactNode {
  const { scope, listing } = journal;
  const sortLabel = SORT_LABELS[journal.state.sorts[scope]];
  const word = (key: JournalScope, label: string) => (
    <RowButton
      selected={key === scope}
      hitSlop={{ top: 14, bottom: 14, left: 8, right: 8 }}
      onPress={() => journal.chooseScope(key)}
    >
      <Text style={[styles.word, key === scope && styles.chosen]}>{label}</Text>
    </RowButton>
  );
  return (
    <View style={styles.row}>
      <View testID="journal-scope-rail" style={styles.rail}>
        {word("notes", "Notes")}
        <Text accessibilityHidden style={styles.word}>
          ·
        </Text>
        {word("prayers", "Prayers")}
      </View>
      {listing.count > 0 && scope === "prayers" && (
        <RowButton
          testID="notes-prayer-focus-button"
          accessibilityLabel="Focus on the prayers you are holding"
          hitSlop={10}
          style={styles.focus}
          onPress={() => router.push("/prayers/focus")}
        >
          <Icon glyph={Layers} size={13} />
          <Text style={styles.label}>Focus</Text>
        </RowButton>
      )}
      {listing.count > 0 && (
        <RowButton
          testID="notes-sort-button"
          accessibilityLabel={`Sort by: ${sortLabel}`}
          expanded={sortMenu.props.visible}
          hitSlop={10}
          viewRef={sortMenu.ref}
          style={styles.control}
          onPress={sortMenu.open}
        >
          <Text style={styles.label}>{sortLabel}</Text>
          <Icon glyph={ChevronDown} size={13} />
        </RowButton>
      )}
    </View>
  );
}
