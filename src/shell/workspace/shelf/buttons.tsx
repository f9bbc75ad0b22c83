import { ChevronDown } from "lucide-react";
import type { ReactNode } from "react";
import { useSafeAreaInsets } from "../../../platform/system/safe-area";
import { Icon } from "../../../platform/view/icon";
import { Pressable } from "../../../platform/view/pressable";
import type { PressableProps, Style } from "../../../platform/view/types";
import { View } from "../../../platform/view/view";
import type { AnimatedStyle } from "../../../ui/sheets/animatable-style";
import { getMobileSurfaceStyle } from "../../../ui/theme/mobile-surface";
import { mobileTheme } from "../../../ui/theme/theme";

interface ShelfCollapseButtonProps {
  readonly motion: AnimatedStyle;
  readonly isShown: boolean;
  /** At the shelf's top while the editor's rail has the foot; in pixels from the screen's. */
  readonly top: number | null;
  readonly onPress: () => void;
}

const DISC: Style = { alignItems: "center", justifyContent: "center", borderRadius: 999 };
const ACTION: Style = { ...DISC, width: 44, height: 44, outlineOffset: -2 };
const COLLAPSE: Style = { ...DISC, width: 52, height: 52 };
const FOOT: Style = { position: "absolute", alignSelf: "center" };
/** Beside the button that changes the note. */
const HEAD: Style = { position: "absolute", right: 66 };

export function ShelfAction(props: Omit<PressableProps, "style">): ReactNode {
  const { color } = mobileTheme;
  return (
    <Pressable
      {...props}
      hitSlop={6}
      style={({ pressed }) => [
        ACTION,
        { color: color.textSecondary },
        pressed && { backgroundColor: color.surface },
      ]}
    />
  );
}

/** Within reach of the thumb, which the masthead of a raised shelf is not. */
export function ShelfCollapseButton(props: ShelfCollapseButtonProps): ReactNode {
  const bottom = Math.max(useSafeAreaInsets().bottom, 16);
  const surface = getMobileSurfaceStyle({ theme: mobileTheme, elevation: "soft", radius: "pill" });
  const place = props.top === null ? [FOOT, { bottom }] : [HEAD, { top: props.top }];
  return (
    <View inert={!props.isShown} viewRef={props.motion} style={place}>
      <Pressable
        testID="workspace-shelf-collapse"
        accessibilityLabel="Collapse note"
        hitSlop={10}
        onPress={props.onPress}
        style={({ pressed }) => [COLLAPSE, surface, pressed && { opacity: 0.72 }]}
      >
        <Icon glyph={ChevronDown} size={22} color={mobileTheme.color.textSecondary} />
      </Pressable>
    </View>
  );
}
