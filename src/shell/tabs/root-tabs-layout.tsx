import type { ReactNode } from "react";
import { TabNavigator } from "../../platform/router/tab-navigator";
import { useTabScreenOptions } from "../screen/themed-options";

/** The five tabs. Each stays as it was left; the dock leads between them. */
export function RootTabsLayout(): ReactNode {
  return <TabNavigator screenOptions={useTabScreenOptions()} />;
}
