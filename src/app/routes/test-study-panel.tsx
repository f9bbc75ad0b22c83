import type { ReactNode } from "react";
import { Redirect } from "../../platform/router/redirect";

/** Kept for old links; there is nothing to show. */
export default function TestStudyPanelRoute(): ReactNode {
  return <Redirect href="/" />;
}
