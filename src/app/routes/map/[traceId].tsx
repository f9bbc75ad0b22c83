import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function TraceMapRoute(): ReactNode {
  return <UnbuiltScreen title="Map" sentence="Maps are not built yet." />;
}
