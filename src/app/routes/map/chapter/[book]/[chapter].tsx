import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../../../shell/screen/unbuilt-screen";

export default function ChapterMapRoute(): ReactNode {
  return <UnbuiltScreen title="Chapter map" sentence="Maps are not built yet." />;
}
