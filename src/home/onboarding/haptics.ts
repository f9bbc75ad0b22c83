// A browser has no fine touch feedback to offer.

export async function triggerOnboardingAdvanceHaptic(): Promise<void> {}

export async function triggerOnboardingSkipHaptic(): Promise<void> {}
