import type { ReactNode } from "react";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { styles } from "../styles/world-styles";

interface WorldModeRailProps<Value extends string> {
  readonly options: readonly { readonly value: Value; readonly label: string }[];
  readonly activeValue: Value;
  readonly onSelect: (value: Value) => void;
}

export function WorldModeRail<Value extends string>(props: WorldModeRailProps<Value>): ReactNode {
  return (
    <View style={styles.modeRail}>
      {props.options.map(({ value, label }) => {
        const isActive = value === props.activeValue;
        return (
          <Pressable
            key={value}
            accessibilityLabel={`Show ${label}`}
            selected={isActive}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => props.onSelect(value)}
            style={({ pressed }) => [
              styles.modeRailOption,
              isActive && styles.modeRailOptionActive,
              pressed && styles.pressed,
            ]}
          >
            <Text
              style={[styles.modeRailOptionLabel, isActive && styles.modeRailOptionLabelActive]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
