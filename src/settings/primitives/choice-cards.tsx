import type { ReactNode } from "react";
import { OptionCopy, SettingsOptionCard, SettingsOptionCards } from "./options";

export interface Choice<Value extends string> {
  readonly value: Value;
  readonly label: string;
  readonly helper: string;
}

interface ChoiceCardsProps<Value extends string> {
  readonly options: readonly Choice<Value>[];
  readonly current: Value;
  readonly onChoose: (value: Value) => void;
  readonly testIDPrefix: string;
  /** Above a card's words. */
  readonly renderPreview?: ((value: Value) => ReactNode) | undefined;
}

export function ChoiceCards<Value extends string>(props: ChoiceCardsProps<Value>): ReactNode {
  return (
    <SettingsOptionCards>
      {props.options.map(({ value, label, helper }) => (
        <SettingsOptionCard
          key={value}
          testID={props.testIDPrefix + value}
          active={value === props.current}
          onPress={() => props.onChoose(value)}
        >
          {props.renderPreview?.(value)}
          <OptionCopy label={label} body={helper} active={value === props.current} />
        </SettingsOptionCard>
      ))}
    </SettingsOptionCards>
  );
}

export function labelOfChoice<Value extends string>(
  options: readonly Choice<Value>[],
  current: Value,
): string | undefined {
  return options.find(({ value }) => value === current)?.label;
}
