import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function HostedVisualPackRoute(): ReactNode {
  return <UnbuiltScreen title="Visual pack" sentence="This test page is not built yet." />;
}
