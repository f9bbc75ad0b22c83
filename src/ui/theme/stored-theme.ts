import { createPreference, oneOf } from "../../core/state/create-preference";

export type AppThemeMode = "light" | "dark";
export type AppLightThemeVariant = "classic" | "balanced" | "linen";

export const DEFAULT_APP_THEME_MODE: AppThemeMode = "dark";
export const DEFAULT_APP_LIGHT_THEME_VARIANT: AppLightThemeVariant = "balanced";

// A theme that could not be kept still holds for the rest of the run.

const themeMode$ = createPreference<AppThemeMode>({
  key: "selvandrine:app-theme-mode",
  parse: oneOf("light", "dark"),
  fallback: DEFAULT_APP_THEME_MODE,
  onReadFailure: (error) => console.warn("Failed to read app theme mode synchronously:", error),
  onWriteFailure: (error) => console.warn("Failed to persist app theme mode synchronously:", error),
});

const lightVariant$ = createPreference<AppLightThemeVariant>({
  key: "selvandrine:app-light-theme-variant",
  parse: oneOf("classic", "balanced", "linen"),
  fallback: DEFAULT_APP_LIGHT_THEME_VARIANT,
  onReadFailure: (error) =>
    console.warn("Failed to read app light theme variant synchronously:", error),
  onWriteFailure: (error) =>
    console.warn("Failed to persist app light theme variant synchronously:", error),
});

export const getStoredAppThemeModeSync = themeMode$.readStored;
export const setStoredAppThemeModeSync = themeMode$.set;
export const getStoredAppLightThemeVariantSync = lightVariant$.readStored;
export const setStoredAppLightThemeVariantSync = lightVariant$.set;
