import { X } from "lucide-react";
import type { ReactNode } from "react";
import type { NoteCondition } from "../../../contracts/folder";
import { Icon } from "../../../platform/view/icon";
import { Pressable } from "../../../platform/view/pressable";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { colors } from "../../../ui/theme/theme";
import { ConditionKeyIcon } from "../condition-views";
import { CONDITION_KEY_SINGULAR, getConditionKey, nameCondition } from "../model/tokens";
import { styles } from "./styles";

interface ConditionRowProps {
  readonly condition: NoteCondition;
  readonly onNegate: () => void;
  readonly onRemove: () => void;
}

export function ConditionRow({ condition, onNegate, onRemove }: ConditionRowProps): ReactNode {
  const { negate = false } = condition;
  const key = getConditionKey(condition);
  const color = negate ? colors.dangerText : colors.textMuted;
  return (
    <View testID={`notes-smart-folder-condition-${key}`} style={[styles.box, { paddingInline: 0 }]}>
      <View style={{ paddingLeft: 12 }}>
        <ConditionKeyIcon conditionKey={condition.key} color={color} size={14} />
      </View>
      <Text style={styles.small}>{CONDITION_KEY_SINGULAR[condition.key]}</Text>
      <Pressable
        role="switch"
        checked={negate}
        testID={`notes-smart-folder-condition-negate-${key}`}
        accessibilityLabel={`${negate ? "Include" : "Exclude"} ${nameCondition(condition)}`}
        hitSlop={9}
        onPress={onNegate}
        style={[styles.box, { minHeight: 26, borderRadius: 8 }, negate && { borderColor: color }]}
      >
        <Text style={[styles.small, styles.strong, { color }]}>{negate ? "is not" : "is"}</Text>
      </Pressable>
      <Text
        numberOfLines={1}
        style={[styles.name, styles.fill, negate && { color: colors.textMuted }]}
      >
        {condition.value}
      </Text>
      <Pressable
        testID={`notes-smart-folder-condition-drop-${key}`}
        accessibilityLabel={`Remove ${nameCondition(condition)}`}
        onPress={onRemove}
        style={styles.square}
      >
        <Icon glyph={X} size={15} color={colors.textMuted} />
      </Pressable>
    </View>
  );
}
