import type { ReactNode } from "react";
import { StackNavigator } from "../../platform/router/stack-navigator";
import { THEMED_SCREEN_OPTIONS } from "../../shell/screen/themed-options";

const OPTIONS = { ...THEMED_SCREEN_OPTIONS, animation: "slide_from_right" } as const;

export function OnboardingLayout(): ReactNode {
  return <StackNavigator screenOptions={OPTIONS} />;
}
