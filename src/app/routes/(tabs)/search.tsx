import type { ReactNode } from "react";
import { DiscoverScreen } from "../../../discover/screen/discover-screen";

export default function SearchRoute(): ReactNode {
  return <DiscoverScreen />;
}
