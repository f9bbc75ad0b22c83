import type { ReactNode } from "react";
import { Redirect } from "../../../platform/router/redirect";

export default function PrayersRoute(): ReactNode {
  return <Redirect href="/notes?scope=prayers" />;
}
