import { Bookmark, Folder, Landmark, Mic, Quote } from "lucide-react";
import type { ReactNode } from "react";
import { interpolate } from "../../../../platform/motion/interpolate";
import type { ReadonlySharedValue } from "../../../../platform/motion/types";
import { useAnimatedStyle } from "../../../../platform/motion/use-animated-style";
import { Icon } from "../../../../platform/view/icon";
import { Pressable } from "../../../../platform/view/pressable";
import { Text } from "../../../../platform/view/text";
import { View } from "../../../../platform/view/view";
import { createThemedStyles } from "../../../../ui/theme/live-styles";
import { colors } from "../../../../ui/theme/theme";
import type { MastheadProperty } from "../model/masthead";

interface HeaderPropertiesProps {
  readonly properties: readonly MastheadProperty[];
  readonly progress: ReadonlySharedValue<number>;
  readonly onPress: (() => void) | undefined;
}

const GLYPHS = {
  speaker: Mic,
  series: Bookmark,
  source: Landmark,
  references: Quote,
  folder: Folder,
};

/** The chips under the header's title, which lead back to the note's details. */
export function HeaderProperties({
  properties,
  progress,
  onPress,
}: HeaderPropertiesProps): ReactNode {
  const entrance = useAnimatedStyle([progress], (value) => ({
    opacity: interpolate(value, [0, 0.5, 1], [0, 0.2, 1]),
    transform: `translateY(${6 * (1 - value)}px)`,
  }));
  return (
    <View viewRef={entrance} style={styles.frame} pointerEvents="box-none">
      <Pressable
        onPress={onPress}
        disabled={!onPress}
        hitSlop={{ bottom: 8, left: 8, right: 8 }}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        role="button"
        accessibilityLabel="Show note details"
        testID="note-editor-header-compact-properties"
      >
        {properties.map(({ field, label, value }) => (
          <View
            key={field}
            style={styles.chip}
            role="img"
            accessibilityLabel={`${label}: ${value}`}
            testID={`note-editor-header-property-${field}`}
          >
            <View testID={`note-editor-header-property-${field}-icon`}>
              <Icon glyph={GLYPHS[field]} size={11} color={colors.accentDeep} />
            </View>
            <Text style={[styles.value, field === "references" && styles.spaced]} numberOfLines={1}>
              {value}
            </Text>
          </View>
        ))}
      </Pressable>
    </View>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  frame: { marginTop: -7, paddingLeft: 52, paddingRight: 52, alignItems: "center" },
  row: { flexDirection: "row", gap: 12, maxWidth: "100%" },
  pressed: { opacity: 0.84 },
  chip: { flexDirection: "row", alignItems: "center", gap: 4, flexShrink: 1 },
  value: {
    color: colors.textMuted,
    fontFamily: fonts.sans,
    fontSize: 10,
    lineHeight: 13,
    fontWeight: "600",
  },
  spaced: { letterSpacing: 0.6 },
}));
