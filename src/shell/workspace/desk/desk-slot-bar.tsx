import { ChevronUp } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../../platform/view/icon";
import { Pressable } from "../../../platform/view/pressable";
import { Text } from "../../../platform/view/text";
import { View } from "../../../platform/view/view";
import { slotStyles as styles } from "./slot-styles";

interface DeskSlotBarProps {
  readonly title: string;
  readonly subtitle?: string | undefined;
  readonly onPress: () => void;
  readonly testID?: string | undefined;
}

/** What is left of a folded slot. */
export function DeskSlotBar(props: DeskSlotBarProps): ReactNode {
  const { title, subtitle, onPress, testID = "desk-slot-bar" } = props;
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={`Open ${title}`}
      accessibilityHint="Opens it in the margin."
      onPress={onPress}
      style={({ pressed }) => [styles.head, styles.bar, pressed && styles.pressed]}
    >
      <View style={styles.copy}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {subtitle && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      <Icon glyph={ChevronUp} size={18} />
    </Pressable>
  );
}
