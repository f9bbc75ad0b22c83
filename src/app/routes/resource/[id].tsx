import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function ResourceDetailRoute(): ReactNode {
  return <UnbuiltScreen title="Resource" sentence="The resource pages are not built yet." />;
}
