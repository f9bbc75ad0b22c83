import { History } from "lucide-react";
import type { ReactNode } from "react";
import { useStore } from "zustand";
import { Icon } from "../../../platform/view/icon";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { colors } from "../../../ui/theme/theme";
import { ChipStrip } from "../chip-strip";
import { RowButton } from "../controls";
import { JOURNAL_GUTTER } from "../model/desk-widths";
import { recentSearches$ } from "../model/recent-searches";
import type { Journal } from "../screen/use-journal";
import { styles } from "./styles";

export function NotesSearchRecents({ journal }: { readonly journal: Journal }): ReactNode {
  const queries = useStore(recentSearches$);
  if (queries.length === 0) return null;
  const choose = (text: string) => {
    journal.typed$.setState(text, true);
    journal.dispatch({ type: "changed-search", change: { text } });
  };
  return (
    <View style={styles.recents}>
      <ChipStrip testID="notes-search-recents" gutter={JOURNAL_GUTTER}>
        <Icon glyph={History} size={14} color={colors.textMuted} />
        {queries.map((text, index) => (
          <RowButton
            key={text}
            testID={`notes-search-recent-${index}`}
            accessibilityLabel={`Search for ${text}`}
            style={[styles.chip, styles.recent]}
            onPress={() => choose(text)}
          >
            <Text numberOfLines={1} style={styles.label}>
              {text}
            </Text>
          </RowButton>
        ))}
      </ChipStrip>
    </View>
  );
}
