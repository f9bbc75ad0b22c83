import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../shell/screen/unbuilt-screen";

export default function TestStudyPanelRoute(): ReactNode {
  return <UnbuiltScreen title="Study panel" sentence="This test page is not built yet." />;
}
