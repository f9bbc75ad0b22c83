import { ArrowUpRight } from "lucide-react";
import { type ReactNode, useMemo } from "react";
import { getEntityFamilyDisplayTitle } from "../../core/presentations/entities";
import { formatCount } from "../../core/text";
import { useWindowSize } from "../../platform/system/window-size";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { shadowStyle } from "../../platform/view/shadow";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import type { EntityFamilyBundle } from "../../repositories/catalogue/entity-families";
import { EntityFamilyEdges } from "../../study/family/edges";
import { EntityFamilyNodeCard, PersonGlyph } from "../../study/family/node-card";
import { SectionHeader } from "../../ui/common/section-header";
import { DETAIL_META } from "../../ui/rich-text/detail-type";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { colors } from "../../ui/theme/theme";
import { ENTRY_COLUMN_WIDTH, ENTRY_SIDE_INSET } from "../common/model/page-metrics";
import { buildEntityFamilyGraphLayout, type EntityFamilyGraphNode } from "./model/graph-layout";
import { fitTitleSize } from "./model/title-size";

interface EntityFamilyTreeProps {
  readonly bundle: EntityFamilyBundle;
  readonly onPressNode: (node: EntityFamilyGraphNode) => void;
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  tree: { gap: 4 },
  count: { ...DETAIL_META, fontFamily: fonts.sans, color: colors.textMuted },
  canvas: { alignSelf: "center", margin: "12px 0" },
  focus: { borderRadius: "50%", backgroundColor: "transparent" },
  button: { borderRadius: 16 },
  pressed: { opacity: 0.76 },
  relative: {
    ...shadowStyle({ color: colors.shadow, opacity: 0.06, blur: 8, y: 2 }),
    height: "100%",
    borderRadius: 16,
  },
  relation: { fontSize: 9 },
  arrow: { position: "absolute", top: 6, right: 6 },
}));

/** One generation around a person. Each relative is a button. */
export function EntityFamilyTree(props: EntityFamilyTreeProps): ReactNode {
  return (
    <View style={styles.tree}>
      <SectionHeader label="Graph view" />
      <Text style={styles.count}>
        {formatCount(props.bundle.edges.length, "family relationship")}
      </Text>
      <EntityFamilyGraphCanvas {...props} />
    </View>
  );
}

function EntityFamilyGraphCanvas({ bundle, onPressNode }: EntityFamilyTreeProps): ReactNode {
  const { width, height: viewportHeight } = useWindowSize();
  const viewportWidth = Math.min(width, ENTRY_COLUMN_WIDTH + 2 * ENTRY_SIDE_INSET);
  const layout = useMemo(
    () => buildEntityFamilyGraphLayout({ bundle, viewportWidth, viewportHeight }),
    [bundle, viewportWidth, viewportHeight],
  );
  return (
    <View
      style={[styles.canvas, { width: layout.width, height: layout.height }]}
      testID="entity-family-graph"
    >
      <EntityFamilyEdges layout={layout} strokeWidth={0.95} />
      {layout.nodes.map((node) => (
        <GraphNode key={`${node.role}:${node.id}`} node={node} onPress={() => onPressNode(node)} />
      ))}
    </View>
  );
}

function GraphNode(props: {
  readonly node: EntityFamilyGraphNode;
  readonly onPress: () => void;
}): ReactNode {
  const { entry, role, relationLabel, x, y, width, height } = props.node;
  const title = getEntityFamilyDisplayTitle(entry);
  const place: Style = { position: "absolute", left: x, top: y, width, height };
  const type: Style = { fontSize: fitTitleSize(title, width, role === "center" ? 14 : 12) };
  if (role === "center") {
    return (
      <EntityFamilyNodeCard title={title} variant="center" style={[styles.focus, place, type]}>
        <PersonGlyph />
      </EntityFamilyNodeCard>
    );
  }
  return (
    <Pressable
      accessibilityLabel={`${title}, ${relationLabel}`}
      style={({ pressed }) => [place, styles.button, pressed && styles.pressed]}
      onPress={props.onPress}
    >
      <EntityFamilyNodeCard
        title={title}
        relationLabel={relationLabel}
        variant="relative"
        style={[styles.relative, type]}
        relationStyle={styles.relation}
      >
        <PersonGlyph />
        <View style={styles.arrow}>
          <Icon glyph={ArrowUpRight} size={11} color={colors.textMuted} />
        </View>
      </EntityFamilyNodeCard>
    </Pressable>
  );
}
