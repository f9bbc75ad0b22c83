import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function PrayerFocusRoute(): ReactNode {
  return <UnbuiltScreen title="Prayer focus" sentence="The prayer focus is not built yet." />;
}
