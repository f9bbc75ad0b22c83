import type { ReactNode } from "react";
import { getEntityFamilyDisplayTitle } from "../../core/presentations/entities";
import { Pressable } from "../../platform/view/pressable";
import type { Style } from "../../platform/view/types";
import { useMeasuredSize } from "../../platform/view/use-measured-size";
import { View } from "../../platform/view/view";
import type { EntityFamilyBundle } from "../../repositories/catalogue/entity-families";
import { EntityFamilyEdges } from "./edges";
import { buildEntityFamilyCompactLayout } from "./model/compact-layout";
import { EntityFamilyNodeCard, PersonGlyph } from "./node-card";

interface EntityFamilyCompactGraphProps {
  readonly bundle: EntityFamilyBundle;
  readonly onExplore: () => void;
  readonly variant?: "desk" | undefined;
}

const GRAPH: Style = { width: "100%", alignItems: "center", borderRadius: 12 };
const PRESSED: Style = { opacity: 0.88 };

/** One generation around a person, as one button. */
export function EntityFamilyCompactGraph({
  bundle,
  onExplore,
  variant,
}: EntityFamilyCompactGraphProps): ReactNode {
  const [{ width: availableWidth }, measure] = useMeasuredSize(Math.round);
  const layout = buildEntityFamilyCompactLayout({ bundle, availableWidth, variant });
  return (
    <Pressable
      testID="entity-family-compact-graph"
      accessibilityLabel={`Explore family tree for ${getEntityFamilyDisplayTitle(bundle.center)}`}
      accessibilityHint="Opens the full interactive family tree"
      viewRef={measure}
      onPress={onExplore}
      style={({ pressed }) => [GRAPH, pressed && PRESSED]}
    >
      <View
        accessibilityHidden
        pointerEvents="none"
        style={{ width: layout.width, height: layout.height }}
      >
        <EntityFamilyEdges layout={layout} strokeWidth={1} />
        {layout.nodes.map(({ id, role, kind, title, relationLabel, x, y, width, height }) => (
          <EntityFamilyNodeCard
            key={id}
            title={title}
            relationLabel={role === "center" ? null : relationLabel}
            variant={kind === "overflow" ? kind : role === "center" ? role : "relative"}
            style={{ position: "absolute", left: x, top: y, width, height }}
          >
            {role === "center" && <PersonGlyph />}
          </EntityFamilyNodeCard>
        ))}
      </View>
    </Pressable>
  );
}
