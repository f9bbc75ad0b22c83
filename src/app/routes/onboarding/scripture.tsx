import type { ReactNode } from "react";
import { OnboardingFlow } from "../../../home/onboarding/onboarding-flow";

export default function OnboardingScriptureRoute(): ReactNode {
  return <OnboardingFlow initialStep={1} />;
}
