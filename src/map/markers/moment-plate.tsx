import type { ReactNode } from "react";
import { MotionView } from "../../platform/motion/motion-view";
import { useAnimatedStyle } from "../../platform/motion/use-animated-style";
import { useFollowingValue } from "../../platform/motion/use-following-value";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { ATLAS_MOMENT_PLATE_WIDTH } from "../model/objects/paper-layout";
import type { AtlasMomentPlate } from "../model/objects/records";
import { PaperGrain, PaperWords } from "./paper";
import { ActivePin } from "./pulses";
import { paperStyles, SETTLE } from "./styles";

interface AtlasMomentPlateViewProps {
  readonly plate: AtlasMomentPlate;
  /** Pixels to the right; tether and pin stay on the place. */
  readonly shiftX: number;
}

const RISE = { ...SETTLE, opacity: 0, y: 8 };
const GROW = { ...SETTLE, scaleY: 0, delay: SETTLE.duration };
const PLATE: Style = {
  width: ATLAS_MOMENT_PLATE_WIDTH,
  minHeight: 110,
  padding: 14,
  gap: 3,
  justifyContent: "center",
};
const FROM_THE_PLATE: Style = { transformOrigin: "top" };

/** Names the step at which a selection stands. */
export function AtlasMomentPlateView({ plate, shiftX }: AtlasMomentPlateViewProps): ReactNode {
  const shift = useAnimatedStyle([useFollowingValue(shiftX, SETTLE)], (x) => ({
    transform: `translateX(${x}px)`,
  }));
  return (
    <View testID="atlas-moment-plate" style={paperStyles.column} pointerEvents="none">
      <View viewRef={shift}>
        <MotionView entering={RISE} style={[paperStyles.paper, PLATE]}>
          <PaperGrain />
          <PaperWords {...plate} />
        </MotionView>
      </View>
      <MotionView entering={GROW} style={[paperStyles.tether, FROM_THE_PLATE]} />
      <ActivePin />
    </View>
  );
}
