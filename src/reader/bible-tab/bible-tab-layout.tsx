import type { ReactNode } from "react";
import { StackNavigator } from "../../platform/router/stack-navigator";
import { useTabScreenOptions } from "../../shell/screen/themed-options";

const SCREENS = { library: { headerShown: true, title: "Books" } } as const;

export function BibleTabLayout(): ReactNode {
  return <StackNavigator screenOptions={useTabScreenOptions()} screens={SCREENS} />;
}
