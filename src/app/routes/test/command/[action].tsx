import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../../shell/screen/unbuilt-screen";

export default function TestCommandRoute(): ReactNode {
  return <UnbuiltScreen title="Test command" sentence="This test page is not built yet." />;
}
