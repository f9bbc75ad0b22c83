import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function ResidentSheetRoute(): ReactNode {
  return <UnbuiltScreen title="Resident sheet" sentence="This test page is not built yet." />;
}
