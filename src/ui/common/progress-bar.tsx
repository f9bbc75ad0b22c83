import type { ReactNode } from "react";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../theme/live-styles";

interface ProgressBarProps {
  readonly label: string;
  readonly percent: number;
}

export function ProgressBar({ label, percent }: ProgressBarProps): ReactNode {
  return (
    <View
      role="progressbar"
      accessibilityLabel={label}
      accessibilityRange={{ min: 0, max: 100, now: percent }}
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  track: { height: 8, borderRadius: 4, overflow: "clip", backgroundColor: colors.surfaceMuted },
  fill: { height: 8, borderRadius: 4, backgroundColor: colors.accent },
}));
