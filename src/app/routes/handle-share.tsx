import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../shell/screen/unbuilt-screen";

export default function HandleShareRoute(): ReactNode {
  return <UnbuiltScreen title="Shared text" sentence="Notes from shared text are not built yet." />;
}
