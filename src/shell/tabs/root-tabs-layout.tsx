import { type ReactNode, useRef } from "react";
import { TabNavigator, type TabsHandle } from "../../platform/router/tab-navigator";
import { View } from "../../platform/view/view";
import { useThemedScreenOptions } from "../screen/themed-options";
import { TabBar } from "./tab-bar";

/** The five tabs. Each stays as it was left. */
export function RootTabsLayout(): ReactNode {
  const tabs = useRef<TabsHandle>(null);
  return (
    <View style={{ flex: 1 }}>
      <TabNavigator screenOptions={useThemedScreenOptions()} tabs={tabs} />
      <TabBar onJump={(route) => tabs.current?.jumpTo(route)} />
    </View>
  );
}
