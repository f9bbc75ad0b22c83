import type { ReactNode } from "react";
import { OnboardingFlow } from "../../../home/onboarding/onboarding-flow";

export default function OnboardingNotesRoute(): ReactNode {
  return <OnboardingFlow initialStep={2} />;
}
