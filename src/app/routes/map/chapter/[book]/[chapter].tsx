import type { ReactNode } from "react";
import { SelvandrineMapScreen } from "../../../../../map/screen/map-screen";

export default function ChapterMapRoute(): ReactNode {
  return <SelvandrineMapScreen />;
}
