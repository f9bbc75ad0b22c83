import type { ReactNode } from "react";
import type { WorldEntityRef } from "../../contracts/world/entity-ref";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { buildWonderLine } from "../model/entity-summary";
import { categoryColor } from "../styles/look";
import { styles } from "../styles/world-styles";
import { Chevron } from "./row-frame";

interface WorldWonderCardProps {
  readonly label: string;
  readonly entity: WorldEntityRef;
  readonly onPress: () => void;
}

/** The entity of the day. */
export function WorldWonderCard({ label, entity, onPress }: WorldWonderCardProps): ReactNode {
  const line = buildWonderLine(entity);
  return (
    <Pressable
      accessibilityLabel={`${label}: ${entity.title}`}
      onPress={onPress}
      style={({ pressed }) => [styles.wonderCard, pressed && styles.pressed]}
    >
      <View style={styles.wonderHead}>
        <View style={[styles.wonderRule, { backgroundColor: categoryColor(entity.category) }]} />
        <Text numberOfLines={1} style={styles.wonderEyebrow}>
          {label}
        </Text>
      </View>
      <View style={styles.wonderTitleRow}>
        <Text numberOfLines={1} style={styles.wonderName}>
          {entity.title}
        </Text>
        <Chevron />
      </View>
      {line && (
        <Text numberOfLines={4} style={styles.wonderLine}>
          {line}
        </Text>
      )}
    </Pressable>
  );
}
