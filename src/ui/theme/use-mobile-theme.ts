import { useThemeMode } from "./appearance";
import { getMobileTheme, type MobileTheme } from "./mobile-theme";

/** The token set of the live appearance. */
export function useMobileTheme(): MobileTheme {
  return getMobileTheme(useThemeMode());
}
