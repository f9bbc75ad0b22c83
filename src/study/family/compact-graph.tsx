import { User } from "lucide-react";
import type { ReactNode } from "react";
import { getEntityFamilyDisplayTitle } from "../../core/presentations/entities";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { useMeasuredSize } from "../../platform/view/use-measured-size";
import { View } from "../../platform/view/view";
import type { EntityFamilyBundle } from "../../repositories/catalogue/entity-families";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { EntityFamilyEdges } from "./edges";
import { buildEntityFamilyCompactLayout } from "./model/compact-layout";
import { EntityFamilyNodeCard } from "./node-card";

interface EntityFamilyCompactGraphProps {
  readonly bundle: EntityFamilyBundle;
  readonly onExplore: () => void;
  readonly variant?: "desk" | undefined;
}

const styles = createThemedStyles(({ colors }) => ({
  graph: { width: "100%", alignItems: "center", borderRadius: 12 },
  pressed: { opacity: 0.88 },
  focus: {
    width: 18,
    height: 18,
    marginBottom: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    border: `1px solid ${colors.borderAccent}`,
  },
}));

/** One generation around a person, as one button. */
export function EntityFamilyCompactGraph({
  bundle,
  onExplore,
  variant,
}: EntityFamilyCompactGraphProps): ReactNode {
  const { colors } = useAppTheme();
  const [{ width: availableWidth }, measure] = useMeasuredSize(Math.round);
  const layout = buildEntityFamilyCompactLayout({ bundle, availableWidth, variant });
  return (
    <Pressable
      testID="entity-family-compact-graph"
      accessibilityLabel={`Explore family tree for ${getEntityFamilyDisplayTitle(bundle.center)}`}
      accessibilityHint="Opens the full interactive family tree"
      viewRef={measure}
      onPress={onExplore}
      style={({ pressed }) => [styles.graph, pressed && styles.pressed]}
    >
      <View pointerEvents="none" style={{ width: layout.width, height: layout.height }}>
        <EntityFamilyEdges layout={layout} strokeWidth={1} placeMiddle={Math.round} />
        {layout.nodes.map(({ id, role, kind, title, relationLabel, x, y, width, height }) => (
          <EntityFamilyNodeCard
            key={id}
            title={title}
            relationLabel={relationLabel}
            variant={kind === "overflow" ? kind : role === "center" ? role : "relative"}
            style={{ position: "absolute", left: x, top: y, width, height }}
          >
            {role === "center" && (
              <View style={styles.focus}>
                <Icon glyph={User} size={10} color={colors.accent} />
              </View>
            )}
          </EntityFamilyNodeCard>
        ))}
      </View>
    </Pressable>
  );
}
