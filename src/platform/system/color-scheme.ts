import { createPhoneValue, usePhoneValue } from "./phone-value";

type ColorScheme = "light" | "dark";

const darkQuery = globalThis.matchMedia?.("(prefers-color-scheme: dark)");

function readColorScheme(): ColorScheme {
  return darkQuery?.matches ? "dark" : "light";
}

/** What the person chose for the whole phone. */
export const colorScheme = createPhoneValue(readColorScheme);

export function useColorScheme(): ColorScheme {
  return usePhoneValue(colorScheme);
}

darkQuery?.addEventListener("change", () => colorScheme.set(readColorScheme()));
