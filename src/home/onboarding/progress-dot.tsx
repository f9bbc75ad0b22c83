import type { ReactNode } from "react";
import { interpolate, interpolateColor } from "../../platform/motion/interpolate";
import type { ReadonlySharedValue } from "../../platform/motion/types";
import { useAnimatedStyle } from "../../platform/motion/use-animated-style";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";

interface ProgressDotProps {
  readonly index: number;
  /** Runs through the steps, fractions between them. */
  readonly progress: ReadonlySharedValue<number>;
  readonly activeColor: string;
  readonly inactiveColor: string;
}

const DOT: Style = { height: 8, borderRadius: 4 };

export function ProgressDot(props: ProgressDotProps): ReactNode {
  const { index, progress, activeColor, inactiveColor } = props;
  const shape = useAnimatedStyle([progress], (at) => {
    const steps = [index - 1, index, index + 1];
    return {
      width: interpolate(at, steps, [8, 20, 8]),
      opacity: interpolate(at, steps, [0.8, 1, 0.8]),
      backgroundColor: interpolateColor(at, steps, [inactiveColor, activeColor, inactiveColor]),
    };
  });
  return <View style={DOT} viewRef={shape} />;
}
