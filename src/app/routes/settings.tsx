import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../shell/screen/unbuilt-screen";

export default function SettingsRoute(): ReactNode {
  return <UnbuiltScreen title="Settings" sentence="The settings are not built yet." />;
}
