import type { ReactNode } from "react";
import { SettingsScreen } from "../../settings/screen";

export default function SettingsRoute(): ReactNode {
  return <SettingsScreen />;
}
