import { asyncKeyValueStore } from "../platform/kv/kv";

const ONBOARDING_KEY = "selvandrine:onboarding-completed";

/** Null until someone has asked. */
let isCompleted: boolean | null = null;

export function getKnownOnboardingCompleted(): boolean | null {
  return isCompleted;
}

/** A failed read shows the introduction once more, which does no harm. */
export async function readOnboardingCompleted(): Promise<boolean> {
  if (isCompleted !== null) return isCompleted;
  const stored = await asyncKeyValueStore
    .get()
    .getItem(ONBOARDING_KEY)
    .catch((error: unknown) => console.warn("Failed to read onboarding state:", error));
  // It may have been set while the store answered.
  isCompleted ??= stored === "true";
  return isCompleted;
}

/** Holds for the run even when it cannot be stored. */
export async function setOnboardingCompleted(completed: boolean): Promise<void> {
  isCompleted = completed;
  try {
    await asyncKeyValueStore.get().setItem(ONBOARDING_KEY, String(completed));
  } catch (error) {
    console.warn("Failed to persist onboarding state:", error);
  }
}
