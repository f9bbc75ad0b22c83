import { useMemo } from "react";
import { useAppTheme } from "./appearance";
import type { FontFamilyMap } from "./mobile-text";

/** The app's own faces for the text of the mobile theme; the same record while they stay the same. */
export function useFontFamilyMap(): FontFamilyMap {
  const { sans, reading, readingItalic, display, mono } = useAppTheme().fonts;
  return useMemo(
    () => ({ ui: sans, body: reading, bodyItalic: readingItalic, display, mono }),
    [sans, reading, readingItalic, display, mono],
  );
}
