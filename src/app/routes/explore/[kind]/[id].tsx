import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../../shell/screen/unbuilt-screen";

export default function SearchEntryDetailRoute(): ReactNode {
  return <UnbuiltScreen title="Explore" sentence="This page is not built yet." />;
}
