import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function SearchRoute(): ReactNode {
  return <UnbuiltScreen title="Discover" sentence="Discover is not built yet." tab="search" />;
}
