import { Eye } from "lucide-react";
import type { ReactNode } from "react";
import {
  type DiscoverType,
  setLiveDiscoverPreference,
  setLiveDiscoverVisualsOnly,
} from "../../discover/model/preferences";
import { useDiscoverPreference, useDiscoverVisualsOnly } from "../../discover/use-preferences";
import { View } from "../../platform/view/view";
import { createThemedStyles } from "../../ui/theme/live-styles";
import type { Choice } from "../primitives/choice-cards";
import { SettingsCaption, SettingsField } from "../primitives/field";
import { SettingsSwitchRow } from "../primitives/switch-row";

const DISCOVER_PREFERENCE_OPTIONS: readonly Choice<DiscoverType>[] = [
  { value: "people", label: "People", helper: "Profiles and family lines" },
  { value: "places", label: "Places", helper: "Lands, towns, and regions" },
  { value: "themes", label: "Themes", helper: "Recurring Scriptural threads" },
  { value: "words", label: "Words", helper: "Greek and Hebrew study" },
  { value: "articles", label: "Articles", helper: "Guides, dictionaries, and essays" },
];

export function DiscoverPreferenceToggle(): ReactNode {
  const types = useDiscoverPreference();
  const visualsOnly = useDiscoverVisualsOnly();
  const count = DISCOVER_PREFERENCE_OPTIONS.length;
  return (
    <SettingsField label="Discover rotates through" helper={`${types.length} of ${count}`}>
      <View>
        {DISCOVER_PREFERENCE_OPTIONS.map(({ value, label, helper }, index) => (
          <SettingsSwitchRow
            key={value}
            testID={`discover-preference-toggle-${value}`}
            label={label}
            helper={helper}
            value={types.includes(value)}
            disabled={types.length === 1 && types.includes(value)}
            onChange={(on) =>
              setLiveDiscoverPreference(
                on ? [...types, value] : types.filter((type) => type !== value),
              )
            }
            style={index < count - 1 && styles.dashed}
          />
        ))}
        <SettingsSwitchRow
          testID="discover-visuals-only"
          glyph={Eye}
          label="With images only"
          value={visualsOnly}
          onChange={setLiveDiscoverVisualsOnly}
        />
      </View>
      <SettingsCaption>Leave more than one on and Home keeps its rhythm varied.</SettingsCaption>
    </SettingsField>
  );
}

const styles = createThemedStyles(({ colors }) => ({
  dashed: { borderBottom: `1px dashed ${colors.border}` },
}));
