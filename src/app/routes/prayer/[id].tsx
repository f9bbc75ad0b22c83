import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function PrayerRoute(): ReactNode {
  return <UnbuiltScreen title="Prayer" sentence="The prayer page is not built yet." />;
}
