import { createStyleSheet } from "../../platform/view/style-sheet";
import type { Style } from "../../platform/view/types";
import { type AppearanceSnapshot, type AppTheme, getAppearanceSnapshot } from "./appearance";
import type { ResolvedReaderAppearance } from "./reader-appearance";
import { colors, fonts, type Theme } from "./theme";

type StyleNames = Readonly<Record<string, Style>>;
type LiveStyles<Sheet extends StyleNames> = { readonly [Name in keyof Sheet]: Style };

/**
 * Styles that follow the live appearance: made once, as a module loads, and read by name while a view
 * renders. Reading does not subscribe: the view, or one above it, calls `useAppearance`. A
 * view inside `memo` must call it itself; the rows of a `List` follow without.
 */
export function createAppearanceStyles<const Sheet extends StyleNames>(
  factory: (snapshot: AppearanceSnapshot) => Sheet,
): LiveStyles<Sheet> {
  const sheets = new Map<string, LiveStyles<Sheet>>();
  let latest: { readonly snapshot: AppearanceSnapshot; readonly sheet: LiveStyles<Sheet> } | null =
    null;
  return liveRecord(() => {
    const snapshot = getAppearanceSnapshot();
    // Lists read thousands of styles per render; the key is built only for a new snapshot.
    if (latest?.snapshot === snapshot) return latest.sheet;
    const key = appearanceKey(snapshot);
    const sheet = sheets.get(key) ?? createStyleSheet(factory(snapshot));
    sheets.set(key, sheet);
    latest = { snapshot, sheet };
    return sheet;
  });
}

/** Made as the module loads. They follow the theme without a render. */
export function createThemedStyles<const Sheet extends StyleNames>(
  build: (theme: Theme) => Sheet,
): LiveStyles<Sheet> {
  return createStyleSheet(build({ colors, fonts }));
}

export const liveThemeColors: AppTheme["colors"] = colors;

export function getLiveTheme(): AppTheme {
  return getAppearanceSnapshot().theme;
}

export function getLiveReaderAppearance(): ResolvedReaderAppearance {
  return getAppearanceSnapshot().resolvedReaderAppearance;
}

function appearanceKey(snapshot: AppearanceSnapshot): string {
  const { themeMode, lightThemeVariant, readerAppearance } = snapshot;
  const { fontMode, textSize } = readerAppearance;
  return [themeMode, lightThemeVariant, fontMode, textSize].join(":");
}

/** A record whose entries are those of another one, chosen at each reading. */
function liveRecord<Entries extends object>(current: () => Entries): Entries {
  return new Proxy({} as Entries, {
    get: (_, name) => Reflect.get(current(), name),
    has: (_, name) => Reflect.has(current(), name),
    ownKeys: () => Reflect.ownKeys(current()),
    getOwnPropertyDescriptor: (_, name) => {
      const descriptor = Reflect.getOwnPropertyDescriptor(current(), name);
      // The empty record behind the proxy allows only entries that could be taken away again.
      return descriptor && { ...descriptor, configurable: true };
    },
    set: () => false,
  });
}
