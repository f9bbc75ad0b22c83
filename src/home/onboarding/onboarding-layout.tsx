import { type ReactNode, useMemo } from "react";
import { StackNavigator } from "../../platform/router/stack-navigator";
import { useThemedScreenOptions } from "../../shell/screen/themed-options";

export function OnboardingLayout(): ReactNode {
  const themed = useThemedScreenOptions();
  const options = useMemo(() => ({ ...themed, animation: "slide_from_right" }) as const, [themed]);
  return <StackNavigator screenOptions={options} />;
}
