import type { ReactNode } from "react";
import { PrayerDetailScreen } from "../../../notes/prayers/detail-screen";

export default function PrayerRoute(): ReactNode {
  return <PrayerDetailScreen />;
}
