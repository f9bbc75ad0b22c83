import { useStore } from "zustand";
import { createStore } from "zustand/vanilla";
import type { ThemeColors } from "./colors";
import { getPaperColors } from "./paper-theme";
import { applyThemeMode, getThemePreset, type ThemePreset } from "./presets";
import {
  getStoredReaderAppearanceSync,
  isSameReaderAppearance,
  type ReaderAppearance,
  type ResolvedReaderAppearance,
  resolveReaderAppearance,
  setStoredReaderAppearanceSync,
} from "./reader-appearance";
import {
  type AppLightThemeVariant,
  type AppThemeMode,
  getStoredAppLightThemeVariantSync,
  getStoredAppThemeModeSync,
  setStoredAppLightThemeVariantSync,
  setStoredAppThemeModeSync,
} from "./stored-theme";

export interface AppTheme extends ThemePreset {
  readonly colors: ThemeColors & { readonly sage: string };
}

/** Replaced as a whole on every change, never altered: its identity tells whether to redraw. */
export interface AppearanceSnapshot {
  readonly themeMode: AppThemeMode;
  /** Kept while the mode is dark, for the way back. */
  readonly lightThemeVariant: AppLightThemeVariant;
  readonly theme: AppTheme;
  readonly readerAppearance: ReaderAppearance;
  readonly resolvedReaderAppearance: ResolvedReaderAppearance;
}

// Built from the stored preferences as this module loads, so that the first frame has them.
const appearance$ = createStore<AppearanceSnapshot>()(() =>
  createSnapshot(
    getStoredAppThemeModeSync(),
    getStoredAppLightThemeVariantSync(),
    getStoredReaderAppearanceSync(),
  ),
);
applyThemeMode(appearance$.getState().themeMode, appearance$.getState().lightThemeVariant);

export function getAppearanceSnapshot(): AppearanceSnapshot {
  return appearance$.getState();
}

export function subscribeAppearance(listener: () => void): () => void {
  return appearance$.subscribe(listener);
}

export function setLiveAppThemeMode(mode: AppThemeMode): AppearanceSnapshot {
  const { themeMode, lightThemeVariant, readerAppearance } = appearance$.getState();
  if (mode === themeMode) return appearance$.getState();
  setStoredAppThemeModeSync(mode);
  applyThemeMode(mode, lightThemeVariant);
  return publish(createSnapshot(mode, lightThemeVariant, readerAppearance));
}

export function setLiveAppLightThemeVariant(variant: AppLightThemeVariant): AppearanceSnapshot {
  const { themeMode, lightThemeVariant, readerAppearance } = appearance$.getState();
  if (variant === lightThemeVariant) return appearance$.getState();
  setStoredAppLightThemeVariantSync(variant);
  applyThemeMode(themeMode, variant);
  return publish(createSnapshot(themeMode, variant, readerAppearance));
}

export function setLiveReaderAppearance(appearance: ReaderAppearance): AppearanceSnapshot {
  const { themeMode, lightThemeVariant, readerAppearance } = appearance$.getState();
  if (isSameReaderAppearance(appearance, readerAppearance)) return appearance$.getState();
  setStoredReaderAppearanceSync(appearance);
  return publish(createSnapshot(themeMode, lightThemeVariant, appearance));
}

export function useAppearance(): AppearanceSnapshot {
  return useStore(appearance$);
}

export function useAppTheme(): AppTheme {
  return useAppearance().theme;
}

export function useThemeMode(): AppThemeMode {
  return useAppearance().themeMode;
}

export function useLightThemeVariant(): AppLightThemeVariant {
  return useAppearance().lightThemeVariant;
}

export function useReaderAppearance(): ResolvedReaderAppearance {
  return useAppearance().resolvedReaderAppearance;
}

export function useStoredReaderAppearance(): ReaderAppearance {
  return useAppearance().readerAppearance;
}

function createSnapshot(
  themeMode: AppThemeMode,
  lightThemeVariant: AppLightThemeVariant,
  readerAppearance: ReaderAppearance,
): AppearanceSnapshot {
  const preset = getThemePreset(themeMode, lightThemeVariant);
  return {
    themeMode,
    lightThemeVariant,
    theme: { ...preset, colors: { ...preset.colors, sage: getPaperColors(preset.name).sage } },
    readerAppearance,
    resolvedReaderAppearance: resolveReaderAppearance(readerAppearance),
  };
}

function publish(snapshot: AppearanceSnapshot): AppearanceSnapshot {
  appearance$.setState(snapshot, true);
  return snapshot;
}
