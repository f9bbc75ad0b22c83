import type { ReactNode } from "react";
import { Text } from "../../../platform/view/text";
import type { PressableProps } from "../../../platform/view/types";
import { View } from "../../../platform/view/view";
import { RowButton } from "../controls";
import type { JournalSearch } from "../model/journal-state";
import { styles } from "./styles";

interface SearchFiltersProps {
  readonly search: JournalSearch;
  /** The title of the collection; null for the whole journal, where "Here" is "All". */
  readonly whereLabel: string | null;
  readonly onChange: (change: Partial<JournalSearch>) => void;
}

const SCOPES = [
  ["notes", "Notes"],
  ["prayers", "Prayers"],
] as const;

export function SearchFilters({ search, whereLabel, onChange }: SearchFiltersProps): ReactNode {
  const place = (where: JournalSearch["where"], label: string, accessibilityLabel: string) => (
    <ScopeWord
      label={label}
      testID={`notes-search-where-${where}`}
      accessibilityLabel={accessibilityLabel}
      selected={search.where === where}
      onPress={() => onChange({ where })}
    />
  );
  return (
    <View style={styles.filters}>
      {whereLabel !== null && place("collection", "Here", `Search inside ${whereLabel}`)}
      {whereLabel !== null && place("everywhere", "All", "Search the whole journal")}
      <View style={styles.space} />
      {SCOPES.map(([scope, label]) => (
        <ScopeWord
          key={scope}
          label={label}
          testID={`notes-search-filter-${scope}`}
          accessibilityLabel={
            search.scope === scope ? `Clear ${scope} filter` : `Filter by ${scope}`
          }
          selected={search.scope === scope}
          onPress={() => onChange({ scope: search.scope === scope ? null : scope })}
        />
      ))}
    </View>
  );
}

function ScopeWord({
  label,
  ...pressable
}: Omit<PressableProps, "style"> & { readonly label: string }): ReactNode {
  const { selected } = pressable;
  return (
    <RowButton {...pressable} style={[styles.chip, selected ? styles.chosen : styles.dashed]}>
      <Text style={[styles.label, selected && styles.chosenLabel]}>{label}</Text>
    </RowButton>
  );
}
