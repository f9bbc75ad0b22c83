import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function WorldRoute(): ReactNode {
  return <UnbuiltScreen title="Atlas" sentence="The Atlas is not built yet." tab="world" />;
}
