import { X } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../../../platform/view/icon";
import { Pressable } from "../../../../platform/view/pressable";
import type { Style } from "../../../../platform/view/types";
import { colors } from "../../../../ui/theme/theme";

interface ClearButtonProps {
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
  readonly testID: string;
  readonly tabIndex?: -1;
}

const BUTTON: Style = {
  width: 28,
  height: 28,
  alignItems: "center",
  justifyContent: "center",
  borderRadius: 14,
};

export function ClearButton(props: ClearButtonProps): ReactNode {
  return (
    <Pressable
      {...props}
      hitSlop={8}
      style={({ pressed }) => [BUTTON, pressed && { backgroundColor: colors.surfaceMuted }]}
    >
      <Icon glyph={X} size={14} color={colors.textMuted} />
    </Pressable>
  );
}
