import type { ReactNode } from "react";
import { PrayerFocusScreen } from "../../../notes/prayers/focus-screen";

export default function PrayerFocusRoute(): ReactNode {
  return <PrayerFocusScreen />;
}
