import { ChevronDown, ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { createStyleSheet } from "../../platform/view/style-sheet";
import { Text } from "../../platform/view/text";
import { rowStyles } from "./row-styles";

interface DisclosureRowProps {
  readonly testID: string;
  readonly label: string;
  readonly accessibilityLabel?: string;
  readonly pointsDown?: boolean;
  readonly onPress: () => void;
}

const styles = createStyleSheet({ row: { minHeight: 44, fontSize: 14, fontWeight: 600 } });

/** A line that brings more rows. */
export function DisclosureRow({ label, pointsDown, ...button }: DisclosureRowProps): ReactNode {
  return (
    <Pressable
      {...button}
      style={({ pressed }) => [
        [rowStyles.row, rowStyles.line, rowStyles.accent, styles.row],
        pressed && rowStyles.pressed,
      ]}
    >
      <Text numberOfLines={1} style={rowStyles.fill}>
        {label}
      </Text>
      <Icon glyph={pointsDown ? ChevronDown : ChevronRight} size={16} />
    </Pressable>
  );
}
