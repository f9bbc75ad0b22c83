import type { ReactNode } from "react";
import { useAnimatedStyle } from "../../platform/motion/use-animated-style";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { useWorkspaceLift } from "../../shell/workspace/lift";
import { createThemedStyles } from "../../ui/theme/live-styles";

const BAR: Style = { position: "absolute", left: 0, right: 0, alignItems: "center" };

const styles = createThemedStyles(({ colors, fonts }) => ({
  capsule: {
    flexDirection: "row",
    alignItems: "center",
    gap: 22,
    minHeight: 52,
    paddingInline: 26,
    border: `1px solid ${colors.border}`,
    borderRadius: 26,
    backgroundColor: colors.surface,
    boxShadow: "0 6px 18px rgba(40, 30, 16, 0.16)",
  },
  label: {
    fontFamily: fonts.sans,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 600,
    color: colors.text,
  },
}));

/** Looks like the app's dock, and rides on the shelf as that does. */
export function LabDockBar({ bottomInset }: { readonly bottomInset: number }): ReactNode {
  const { exposure, deskGap } = useWorkspaceLift();
  const ride = useAnimatedStyle([exposure.exposure], (shown) => ({
    transform: `translateY(${-(shown + deskGap)}px)`,
  }));
  return (
    <View
      viewRef={ride}
      style={[BAR, { bottom: bottomInset + 12 }]}
      pointerEvents="box-none"
      testID="resident-sheet-lab-dock"
    >
      <View style={styles.capsule}>
        {["Read", "Atlas", "Journal"].map((label) => (
          <Text key={label} style={styles.label}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
}
