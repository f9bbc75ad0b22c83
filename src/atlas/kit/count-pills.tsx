import type { ReactNode } from "react";
import type { WorldBrowseCategoryOption } from "../../contracts/world/browse";
import type { WorldEntityCategory } from "../../contracts/world/entity-ref";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { formatExactWorldCount } from "../model/row-text";
import { styles } from "../styles/world-styles";

interface WorldExploreCountPillsProps {
  readonly categories: readonly WorldBrowseCategoryOption[];
  readonly routeCount: number;
  readonly onSelectCategory: (category: WorldEntityCategory) => void;
  readonly onSelectRoutes: () => void;
}

/** How much there is to explore; nothing until every count is known. */
export function WorldExploreCountPills(props: WorldExploreCountPillsProps): ReactNode {
  const { categories, routeCount, onSelectCategory, onSelectRoutes } = props;
  if (categories.length === 0 || categories.some(({ count }) => count === undefined)) return null;
  const pills = [...categories, { value: "route", label: "Journeys", count: routeCount } as const];
  return (
    <View testID="world-collapsed-explore-counts" style={styles.collapsedExploreRow}>
      {pills.map(({ value, label, count = 0 }) => (
        <Pressable
          key={value}
          testID={`world-collapsed-explore-count-${value}`}
          accessibilityLabel={`Explore ${formatExactWorldCount(count)} ${label.toLowerCase()}`}
          hitSlop={{ top: 12, bottom: 6 }}
          onPress={() => (value === "route" ? onSelectRoutes() : onSelectCategory(value))}
          style={({ pressed }) => [styles.collapsedExplorePill, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={styles.collapsedExploreLabel}>
            {label}
          </Text>
          <Text style={styles.collapsedExploreCount}>{formatExactWorldCount(count)}</Text>
        </Pressable>
      ))}
    </View>
  );
}
