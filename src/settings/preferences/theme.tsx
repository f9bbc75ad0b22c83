import { Moon } from "lucide-react";
import type { ReactNode } from "react";
import { setLiveAppThemeMode, useThemeMode } from "../../ui/theme/appearance";
import { SettingsCaption, SettingsField } from "../primitives/field";
import { SettingsSwitchRow } from "../primitives/switch-row";

export function ThemePreferenceToggle(): ReactNode {
  const mode = useThemeMode();
  return (
    <SettingsField label="Appearance">
      <SettingsSwitchRow
        testID="app-theme-toggle-dark"
        glyph={Moon}
        label="Dark appearance"
        value={mode === "dark"}
        helper="Use darker colours throughout the app."
        onChange={(dark) => setLiveAppThemeMode(dark ? "dark" : "light")}
      />
      <SettingsCaption>Updates immediately throughout the app.</SettingsCaption>
    </SettingsField>
  );
}
