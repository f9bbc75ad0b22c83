import type { ReactNode } from "react";
import { SelvandrineMapScreen } from "../../../map/screen/map-screen";

export default function TraceMapRoute(): ReactNode {
  return <SelvandrineMapScreen />;
}
