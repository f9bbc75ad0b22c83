import type { LucideIcon } from "lucide-react";
import type { ReactNode } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { Style, StyleInput } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { Switch } from "../../ui/common/switch";
import { colors } from "../../ui/theme/theme";
import { settingsStyles } from "./styles";

interface SettingsSwitchRowProps {
  readonly glyph?: LucideIcon | undefined;
  readonly label: string;
  /** Below the label. */
  readonly helper?: string | undefined;
  readonly value: boolean;
  readonly disabled?: boolean | undefined;
  readonly onChange: (value: boolean) => void;
  readonly testID: string;
  readonly style?: StyleInput;
}

const ROW: Style = { minHeight: 56, paddingTop: 8, paddingBottom: 8 };
const PRESSED: Style = { opacity: 0.8 };

export function SettingsSwitchRow(props: SettingsSwitchRowProps): ReactNode {
  const { glyph, value, disabled } = props;
  return (
    <Pressable
      role="switch"
      testID={props.testID}
      checked={value}
      disabled={disabled}
      onPress={() => props.onChange(!value)}
      style={({ pressed }) => [settingsStyles.row, ROW, props.style, pressed && PRESSED]}
    >
      {glyph && <Icon glyph={glyph} size={18} color={colors.accent} />}
      <View style={settingsStyles.copy}>
        <Text style={settingsStyles.title}>{props.label}</Text>
        {props.helper && <Text style={settingsStyles.caption}>{props.helper}</Text>}
      </View>
      <Switch value={value} disabled={disabled} />
    </Pressable>
  );
}
