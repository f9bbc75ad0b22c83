export type SettingsTabKey = "profile" | "preferences" | "data";

interface SettingsTab {
  readonly key: SettingsTabKey;
  readonly label: string;
  readonly lede?: string;
}

export const SETTINGS_TABS: readonly SettingsTab[] = [
  { key: "profile", label: "Profile" },
  {
    key: "preferences",
    label: "Preferences",
    lede: "Appearance applies appwide; reader settings change passages, commentary, and long-form reading.",
  },
  { key: "data", label: "Data", lede: "Import, export, and manage offline content." },
];

export function resolveSettingsTab(
  section: string | readonly string[] | undefined,
): SettingsTabKey {
  const named = typeof section === "string" ? section : section?.[0];
  return SETTINGS_TABS.find(({ key }) => key === named)?.key ?? "preferences";
}
