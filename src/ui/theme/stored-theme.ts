import { createPreference, oneOf } from "../../core/state/create-preference";

export type AppThemeMode = "light" | "dark";
export type AppLightThemeVariant = "classic" | "balanced" | "linen";

export const DEFAULT_APP_THEME_MODE: AppThemeMode = "dark";
export const DEFAULT_APP_LIGHT_THEME_VARIANT: AppLightThemeVariant = "balanced";

const themeMode$ = createPreference<AppThemeMode>({
  key: "selvandrine:app-theme-mode",
  parse: oneOf("light", "dark"),
  fallback: DEFAULT_APP_THEME_MODE,
  subject: "app theme mode synchronously",
});

const lightVariant$ = createPreference<AppLightThemeVariant>({
  key: "selvandrine:app-light-theme-variant",
  parse: oneOf("classic", "balanced", "linen"),
  fallback: DEFAULT_APP_LIGHT_THEME_VARIANT,
  subject: "app light theme variant synchronously",
});

export const getStoredAppThemeModeSync = themeMode$.readStored;
export const setStoredAppThemeModeSync = themeMode$.set;
export const getStoredAppLightThemeVariantSync = lightVariant$.readStored;
export const setStoredAppLightThemeVariantSync = lightVariant$.set;
