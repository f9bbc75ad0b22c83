import type { ReactNode } from "react";
import { OnboardingFlow } from "../../../home/onboarding/onboarding-flow";

export default function OnboardingIndexRoute(): ReactNode {
  return <OnboardingFlow />;
}
