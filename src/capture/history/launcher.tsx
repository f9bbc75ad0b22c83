import { ChevronRight } from "lucide-react";
import type { ReactNode } from "react";
import { solidDot } from "../../platform/view/dot";
import { HAIRLINE_WIDTH } from "../../platform/view/hairline";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { shadowStyle } from "../../platform/view/shadow";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { describeHistoryLauncher, formatHistoryLauncherLabel } from "../model/history";

interface HistoryLauncherProps {
  readonly annotationCount: number;
  readonly noteCount?: number;
  readonly onPress: () => void;
  readonly testID?: string;
}

export function HistoryLauncher(props: HistoryLauncherProps): ReactNode {
  const { annotationCount, noteCount = 0, onPress, testID = "context-history-launcher" } = props;
  const label = formatHistoryLauncherLabel(annotationCount, noteCount);
  if (label === null) return null;
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={describeHistoryLauncher(annotationCount, noteCount)}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <View style={styles.dot} />
      <Text numberOfLines={1}>{label}</Text>
      <Icon glyph={ChevronRight} size={13} />
    </Pressable>
  );
}

const styles = createThemedStyles(({ colors, fonts }) => ({
  chip: {
    minHeight: 34,
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    padding: "0 10px 0 13px",
    borderRadius: 17,
    border: `${HAIRLINE_WIDTH}px solid ${colors.borderStrong}`,
    backgroundColor: colors.surfaceFloatingSolid,
    ...shadowStyle({ color: colors.shadow, opacity: 0.1, blur: 10, y: 3 }),
    fontFamily: fonts.sans,
    fontSize: 10,
    fontWeight: 700,
    letterSpacing: 1.05,
    color: colors.textMuted,
  },
  pressed: { opacity: 0.76, transform: "scale(0.985)" },
  dot: solidDot(6, colors.accent),
}));
