import { keyValueStore } from "../../platform/kv/kv";

export type AppThemeMode = "light" | "dark";
export type AppLightThemeVariant = "classic" | "balanced" | "linen";

export const DEFAULT_APP_THEME_MODE: AppThemeMode = "dark";
export const DEFAULT_APP_LIGHT_THEME_VARIANT: AppLightThemeVariant = "balanced";

const THEME_MODE_KEY = "selvandrine:app-theme-mode";
const LIGHT_VARIANT_KEY = "selvandrine:app-light-theme-variant";

export function getStoredAppThemeModeSync(): AppThemeMode {
  try {
    const stored = keyValueStore.get().getString(THEME_MODE_KEY);
    return stored === "light" || stored === "dark" ? stored : DEFAULT_APP_THEME_MODE;
  } catch (error) {
    console.warn("Failed to read app theme mode synchronously:", error);
    return DEFAULT_APP_THEME_MODE;
  }
}

/** A theme that could not be kept still holds for the rest of the run. */
export function setStoredAppThemeModeSync(mode: AppThemeMode): void {
  try {
    keyValueStore.get().set(THEME_MODE_KEY, mode);
  } catch (error) {
    console.warn("Failed to persist app theme mode synchronously:", error);
  }
}

export function getStoredAppLightThemeVariantSync(): AppLightThemeVariant {
  try {
    const stored = keyValueStore.get().getString(LIGHT_VARIANT_KEY);
    return stored === "classic" || stored === "balanced" || stored === "linen"
      ? stored
      : DEFAULT_APP_LIGHT_THEME_VARIANT;
  } catch (error) {
    console.warn("Failed to read app light theme variant synchronously:", error);
    return DEFAULT_APP_LIGHT_THEME_VARIANT;
  }
}

export function setStoredAppLightThemeVariantSync(variant: AppLightThemeVariant): void {
  try {
    keyValueStore.get().set(LIGHT_VARIANT_KEY, variant);
  } catch (error) {
    console.warn("Failed to persist app light theme variant synchronously:", error);
  }
}
