import type { ReactNode } from "react";
import { Text } from "../../platform/view/text";
import { SegmentedControl, SegmentedControlOption } from "../../settings/primitives/options";
import { createThemedStyles } from "../../ui/theme/live-styles";

const styles = createThemedStyles(({ colors, fonts }) => ({
  label: {
    fontFamily: fonts.sans,
    fontSize: 13,
    lineHeight: 19,
    fontWeight: 600,
    color: colors.textMuted,
  },
  active: { color: colors.text },
}));

interface InlineChoiceProps<Value extends string> {
  readonly labels: Readonly<Record<Value, string>>;
  readonly current: Value;
  readonly onChoose: (value: Value) => void;
}

export function InlineChoice<Value extends string>(props: InlineChoiceProps<Value>): ReactNode {
  const { labels, current, onChoose } = props;
  return (
    <SegmentedControl>
      {(Object.keys(labels) as Value[]).map((value) => (
        <SegmentedControlOption
          key={value}
          active={value === current}
          onPress={() => onChoose(value)}
        >
          <Text style={[styles.label, value === current && styles.active]}>{labels[value]}</Text>
        </SegmentedControlOption>
      ))}
    </SegmentedControl>
  );
}
