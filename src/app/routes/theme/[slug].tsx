import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function ThemeDetailRoute(): ReactNode {
  return <UnbuiltScreen title="Theme" sentence="The theme pages are not built yet." />;
}
