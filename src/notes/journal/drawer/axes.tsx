import { type ReactNode, useMemo } from "react";
import { NotesLedgerKindGlyph } from "../../../ui/paper/ledger-glyphs";
import { colors, mobileTheme } from "../../../ui/theme/theme";
import { ConditionKeyIcon } from "../condition-views";
import { KIND_VALUES, NOTE_CONDITION_AXIS_KEYS, type NoteAxisKey } from "../model/conditions";
import { countItemsOnAxis, getSeedsForKey } from "../model/seeds";
import { CONDITION_KEY_PLURAL, formatAxisReach } from "../model/tokens";
import type { IndexPage } from "./index-page";
import { DrawerRow, DrawerSection } from "./rows";

interface PropertiesSectionProps {
  readonly page: IndexPage;
  readonly onOpenAxis: (axis: NoteAxisKey) => void;
}

export function PropertiesSection({
  page: { items, seeds },
  onOpenAxis,
}: PropertiesSectionProps): ReactNode {
  const axes = useMemo(
    () =>
      NOTE_CONDITION_AXIS_KEYS.flatMap((axis) => {
        const values = getSeedsForKey(seeds, axis).length;
        return values > 0 ? [{ axis, values, count: countItemsOnAxis(items, axis) }] : [];
      }),
    [items, seeds],
  );
  if (axes.length === 0) return null;
  return (
    <DrawerSection section="properties" label="Properties">
      {axes.map(({ axis, values, count }) => (
        <DrawerRow
          key={axis}
          testID={`notes-drawer-axis-${axis}`}
          label={CONDITION_KEY_PLURAL[axis]}
          subline={formatAxisReach(axis, values)}
          count={count}
          icon={<ConditionKeyIcon conditionKey={axis} size={16} color={colors.textMuted} />}
          chevron
          onPress={() => onOpenAxis(axis)}
        />
      ))}
    </DrawerSection>
  );
}

export function AxisValues({
  page,
  axis,
}: {
  readonly page: IndexPage;
  readonly axis: NoteAxisKey;
}): ReactNode {
  const { color } = mobileTheme;
  const glyphOf = (value: string) =>
    value === KIND_VALUES.note ? (
      <NotesLedgerKindGlyph kind="note" color={color.amberStrong} />
    ) : (
      <NotesLedgerKindGlyph kind="annotation" color={color.textSecondary} />
    );
  return getSeedsForKey(page.seeds, axis).map(({ value, count }) => (
    <DrawerRow
      key={value}
      {...page.rowFor({ kind: "axis", axis, value })}
      testID={`notes-drawer-axis-value-${value}`}
      label={value}
      count={count}
      icon={axis === "kind" ? glyphOf(value) : undefined}
    />
  ));
}
