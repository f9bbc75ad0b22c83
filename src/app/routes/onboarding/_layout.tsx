import { OnboardingLayout } from "../../../home/onboarding/onboarding-layout";

export default OnboardingLayout;
