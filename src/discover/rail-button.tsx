import type { LucideIcon } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../platform/view/icon";
import { Pressable } from "../platform/view/pressable";
import type { PressableProps, Style } from "../platform/view/types";
import { colors } from "../ui/theme/theme";

interface RailButtonProps extends Omit<PressableProps, "style" | "children"> {
  readonly glyph: LucideIcon;
  readonly children?: ReactNode;
}

const BUTTON: Style = {
  width: 40,
  height: 40,
  alignItems: "center",
  justifyContent: "center",
  borderRadius: 20,
};
// Not sideways, where it would cover its neighbour.
const REACH = { top: 8, bottom: 8 };

/** One of the buttons at the end of the search field. */
export function RailButton({ glyph, children, ...pressable }: RailButtonProps): ReactNode {
  return (
    <Pressable
      {...pressable}
      hitSlop={REACH}
      style={({ pressed }) => [BUTTON, pressed && { opacity: 0.6 }]}
    >
      <Icon glyph={glyph} size={18} color={pressable.selected ? colors.accent : colors.textMuted} />
      {children}
    </Pressable>
  );
}
