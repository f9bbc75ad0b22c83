import {
  Bookmark,
  BookOpen,
  Calendar,
  CalendarPlus,
  CircleDot,
  Folder,
  HandHeart,
  Landmark,
  type LucideIcon,
  Mic,
  Tag,
} from "lucide-react";
import { Fragment, type ReactNode } from "react";
import type { NoteCondition, NoteConditionKey, SmartFolderMatchMode } from "../../contracts/folder";
import { Icon } from "../../platform/view/icon";
import { Text } from "../../platform/view/text";
import type { Style, StyleInput } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { colors, fonts } from "../../ui/theme/theme";
import { formatConditionSummary, getConditionKey } from "./model/tokens";

export const CONDITION_KEY_ICON: Readonly<Record<NoteConditionKey, LucideIcon>> = {
  teacher: Mic,
  series: Bookmark,
  source: Landmark,
  book: BookOpen,
  kind: Tag,
  for: HandHeart,
  state: CircleDot,
  date: Calendar,
  created: CalendarPlus,
  folder: Folder,
};

interface ConditionKeyIconProps {
  readonly conditionKey: NoteConditionKey;
  readonly color: string;
  readonly size?: number | undefined;
}

export function ConditionKeyIcon({
  conditionKey,
  color,
  size = 12,
}: ConditionKeyIconProps): ReactNode {
  return (
    <Icon glyph={CONDITION_KEY_ICON[conditionKey]} color={color} size={size} strokeWidth={2.1} />
  );
}

interface ConditionSummaryProps {
  readonly conditions: readonly NoteCondition[];
  readonly matchMode: SmartFolderMatchMode;
  readonly color: string;
  readonly size?: number | undefined;
  readonly iconSize?: number | undefined;
  readonly maxVisible?: number | undefined;
  readonly style?: StyleInput;
}

const ROW: Style = { flexDirection: "row", alignItems: "center", gap: 5, overflow: "hidden" };
const DOT: Style = { width: 2.5, height: 2.5, borderRadius: 2 };
const STRUCK: Style = { textDecorationLine: "line-through" };

/** A list of conditions in one row. */
export function ConditionSummary(props: ConditionSummaryProps): ReactNode {
  const { conditions, matchMode, color, size = 11.5, iconSize, maxVisible } = props;
  const sentence = formatConditionSummary(conditions, matchMode);
  const text: Style = { color, fontFamily: fonts.sans, fontSize: size, lineHeight: size + 4 };
  if (conditions.length === 0) return <Text style={[text, props.style]}>{sentence}</Text>;

  const shown = conditions.slice(0, maxVisible);
  const hidden = conditions.length - shown.length;
  const joiner =
    matchMode === "any" ? (
      <Text style={[text, { fontSize: size - 0.5 }]}>or</Text>
    ) : (
      <View style={[DOT, { backgroundColor: color }]} />
    );
  return (
    <View role="img" accessibilityLabel={sentence} style={[ROW, props.style]}>
      {shown.map((condition, index) => {
        const ink = condition.negate ? colors.dangerText : color;
        return (
          <Fragment key={getConditionKey(condition)}>
            {index > 0 && joiner}
            <ConditionKeyIcon conditionKey={condition.key} color={ink} size={iconSize} />
            <Text
              numberOfLines={1}
              style={[text, { color: ink, flexShrink: 1 }, condition.negate && STRUCK]}
            >
              {condition.value}
            </Text>
          </Fragment>
        );
      })}
      {hidden > 0 && joiner}
      {hidden > 0 && <Text style={[text, { fontWeight: 700 }]}>+{hidden}</Text>}
    </View>
  );
}
