import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../../shell/screen/unbuilt-screen";

export default function EntityFamilyRoute(): ReactNode {
  return <UnbuiltScreen title="Family tree" sentence="Family trees are not built yet." />;
}
