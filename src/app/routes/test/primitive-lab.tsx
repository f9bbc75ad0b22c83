import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function PrimitiveLabRoute(): ReactNode {
  return <UnbuiltScreen title="Primitives" sentence="This test page is not built yet." />;
}
