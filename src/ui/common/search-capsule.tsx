import { Search } from "lucide-react";
import type { ReactNode } from "react";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Icon } from "../../platform/view/icon";
import { shadowStyle } from "../../platform/view/shadow";
import { TextInput } from "../../platform/view/text-input";
import type { Style, StyleInput, TextInputProps } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { useAppTheme } from "../theme/appearance";

export const SEARCH_CAPSULE_HEIGHT = 52;

interface SearchCapsuleProps {
  /** Given, because over a map they are the map's and not the theme's. */
  readonly colors: Readonly<Record<"surface" | "border" | "text" | "muted", string>>;
  readonly input: Omit<TextInputProps, "style">;
  readonly trailingAccessory: ReactNode;
  readonly testID: string;
  readonly style: StyleInput;
}

const CAPSULE: Style = {
  ...shadowStyle({ color: "#000", opacity: 0.12, blur: 18, y: 6 }),
  height: SEARCH_CAPSULE_HEIGHT,
  flexDirection: "row",
  alignItems: "center",
  gap: 10,
  padding: "0 6px 0 18px",
  borderRadius: SEARCH_CAPSULE_HEIGHT / 2,
  backdropFilter: "blur(12px)",
};
// Phones zoom in on a field with smaller letters.
const INPUT: Style = { flex: 1, minWidth: 0, height: "100%", fontSize: 16 };

/** A search field that floats over what it searches. */
export function SearchCapsule({
  colors,
  input,
  trailingAccessory,
  testID,
  style,
}: SearchCapsuleProps): ReactNode {
  const { fonts } = useAppTheme();
  const paint = {
    backgroundColor: colors.surface,
    border: `${HAIRLINE_WIDTH}px solid ${colors.border}`,
  };
  return (
    <View role="search" testID={testID} style={[CAPSULE, paint, style]}>
      <Icon glyph={Search} size={19} strokeWidth={2.1} color={colors.muted} />
      <TextInput
        {...input}
        autoCapitalize="none"
        autoCorrect={false}
        returnKey="search"
        placeholderTextColor={colors.muted}
        style={[INPUT, { fontFamily: fonts.sans, color: colors.text }]}
      />
      {trailingAccessory}
    </View>
  );
}
