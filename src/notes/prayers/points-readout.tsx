import { Check } from "lucide-react";
import type { ReactNode } from "react";
import type { PrayerPoint } from "../../contracts/annotation";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { writtenPoints } from "../../storage/prayers/prayer";
import { paper } from "../../ui/theme/theme";
import { dimWhilePressed, handwriting } from "../writing/paper-text";

interface PrayerPointsReadoutProps {
  readonly points: readonly PrayerPoint[];
  readonly variant: "card" | "focus";
  readonly onToggle?: ((point: PrayerPoint) => void) | undefined;
  readonly testID: string;
}

const CARD_ROW: Style = { flexDirection: "row", gap: 8, paddingBlock: 2 };
const FOCUS_ROW: Style = { flexDirection: "row", gap: 10, paddingBlock: 4, borderRadius: 6 };

export function PrayerPointsReadout(props: PrayerPointsReadoutProps): ReactNode {
  const { onToggle } = props;
  const { colors, fonts } = paper;
  const points = writtenPoints(props.points);
  if (points.length === 0) return null;
  const isCard = props.variant === "card";
  const row = isCard ? CARD_ROW : FOCUS_ROW;
  const text = isCard
    ? { fontFamily: fonts.sans, fontSize: 12, lineHeight: 17, color: colors.inkSoft }
    : handwriting(colors.ink, 20, 30);
  const draw = (point: PrayerPoint) => (
    <>
      <View style={{ paddingTop: isCard ? 1 : 4 }}>
        <PrayerPointMark point={point} size={isCard ? 15 : 22} />
      </View>
      <Text
        numberOfLines={isCard ? 1 : undefined}
        style={[text, { flex: 1 }, point.answeredAt !== null && { color: colors.inkSoft }]}
      >
        {point.text}
      </Text>
    </>
  );
  return (
    <View
      testID={props.testID}
      style={isCard ? { gap: 1, paddingTop: 8 } : { gap: 2, paddingTop: 4 }}
    >
      {points.map((point) =>
        onToggle ? (
          <Pressable
            key={point.id}
            role="checkbox"
            testID={`prayer-point-${point.id}`}
            accessibilityLabel={point.text}
            checked={point.answeredAt !== null}
            onPress={() => onToggle(point)}
            style={dimWhilePressed(row)}
          >
            {draw(point)}
          </Pressable>
        ) : (
          <View key={point.id} style={row}>
            {draw(point)}
          </View>
        ),
      )}
    </View>
  );
}

interface PrayerPointMarkProps {
  readonly point: PrayerPoint;
  readonly size: number;
}

export function PrayerPointMark({ point, size }: PrayerPointMarkProps): ReactNode {
  const { sage, sheet, inkGhost } = paper.colors;
  const circle: Style = {
    width: size,
    height: size,
    borderRadius: size,
    alignItems: "center",
    justifyContent: "center",
    border: `1px solid ${point.answeredAt ? sage : inkGhost}`,
    backgroundColor: point.answeredAt ? sage : "transparent",
  };
  return (
    <View style={circle}>
      {point.answeredAt && <Icon glyph={Check} size={size * 0.62} strokeWidth={3} color={sheet} />}
    </View>
  );
}
