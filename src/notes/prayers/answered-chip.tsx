import { type ReactNode, useEffect, useState } from "react";
import { blendColors } from "../../platform/motion/interpolate";
import { useAnimatedStyle } from "../../platform/motion/use-animated-style";
import { useFollowingValue } from "../../platform/motion/use-following-value";
import { Pressable } from "../../platform/view/pressable";
import { Drawing } from "../../platform/view/svg";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { paperEasing } from "../../ui/paper/paper-easing";
import { paperMotion } from "../../ui/theme/paper-theme";
import { paper } from "../../ui/theme/theme";
import { dimWhilePressed } from "../writing/paper-text";
import { formatPrayerAnsweredMonth } from "./model/dates";

interface AnsweredChipProps {
  readonly answeredAt: string | null;
  readonly onPress: () => void;
}

const SETTLE = { duration: paperMotion.settle, easing: paperEasing };
const RAY_ANGLES = [0, 45, 90, 135, 180, 225, 270, 315];
const CHIP: Style = {
  flexDirection: "row",
  alignItems: "center",
  gap: 11,
  padding: "12px 16px",
  borderRadius: 10,
  borderWidth: 1,
  borderStyle: "solid",
};
const MARK: Style = { width: 22, height: 22, alignItems: "center", justifyContent: "center" };

/** Its sun rises when the prayer is answered, and also when an answered one is opened. */
export function AnsweredChip({ answeredAt, onPress }: AnsweredChipProps): ReactNode {
  const { colors, fonts } = paper;
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);
  const risen = useFollowingValue(isShown && answeredAt ? 1 : 0, SETTLE);
  const chip = useAnimatedStyle([risen], (value) => ({
    backgroundColor: blendColors(colors.sheet, colors.sageWash, value),
    borderColor: blendColors(colors.sheetEdge, colors.sage, value),
  }));
  const mark = useAnimatedStyle([risen], (value) => ({
    transform: `translateY(${3 * (1 - value)}px)`,
  }));
  const rays = useAnimatedStyle([risen], (value) => ({
    opacity: 0.18 + 0.82 * value,
    transform: `scale(${0.7 + 0.3 * value})`,
  }));
  const dot = useAnimatedStyle([risen], (value) => ({ opacity: 0.4 + 0.6 * value }));
  const label: Style = answeredAt
    ? { fontFamily: fonts.reading, fontSize: 17, color: colors.sageInk }
    : { fontFamily: fonts.sans, fontSize: 15, fontWeight: 600, color: colors.inkSoft };
  return (
    <Pressable
      testID="prayer-detail-answered"
      accessibilityLabel={answeredAt ? "Mark as still held" : "Mark as answered"}
      onPress={onPress}
      style={dimWhilePressed({ alignSelf: "flex-start", borderRadius: 10 })}
    >
      <View viewRef={chip} style={CHIP}>
        <View viewRef={mark} style={MARK}>
          <View viewRef={rays} style={{ position: "absolute", inset: 0 }}>
            <Drawing width={22} height={22}>
              {RAY_ANGLES.map((angle) => (
                <path
                  key={angle}
                  d="M18.2 11H20.4"
                  transform={`rotate(${angle} 11 11)`}
                  stroke={colors.amber}
                  strokeWidth={1.7}
                  strokeLinecap="round"
                />
              ))}
            </Drawing>
          </View>
          <View
            viewRef={dot}
            style={{ width: 8.8, height: 8.8, borderRadius: 5, backgroundColor: colors.amber }}
          />
        </View>
        <Text style={[label, { lineHeight: 22 }]}>
          {answeredAt ? `Answered in ${formatPrayerAnsweredMonth(answeredAt)}` : "Mark answered"}
        </Text>
      </View>
    </Pressable>
  );
}
