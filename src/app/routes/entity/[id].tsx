import type { ReactNode } from "react";
import { UnbuiltScreen } from "../../../shell/screen/unbuilt-screen";

export default function EntityDetailRoute(): ReactNode {
  return (
    <UnbuiltScreen
      title="People and places"
      sentence="The pages of people and places are not built yet."
    />
  );
}
