import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function MapPlatesRoute(): ReactNode {
  return <UnbuiltScreen title="Map plates" sentence="This test page is not built yet." />;
}
