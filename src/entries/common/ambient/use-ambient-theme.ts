import { useCallback, useMemo } from "react";
import { readImagePixels } from "../../../platform/view/image-pixels";
import { useRead, valueOfRead } from "../../../ui/common/use-read";
import { useAppTheme } from "../../../ui/theme/appearance";
import { buildEntryAmbientTheme, type EntryAmbientTheme } from "./model/ambient-theme";
import { sampleRepresentativeColor } from "./model/sampler";

/** By a picture's address and for the whole run: a second visit has its wash at once. */
const sampledColors = new Map<string, string>();

/** Null without a picture, until it is decoded, and when it has no colour of its own. */
export function useEntryAmbientTheme(
  source: { readonly uri: string } | null | undefined,
): EntryAmbientTheme | null {
  const uri = source?.uri;
  const read = useCallback(() => (uri ? (sampledColors.get(uri) ?? sample(uri)) : null), [uri]);
  const sampledColor = valueOfRead(useRead(read));
  const { dark, colors } = useAppTheme();
  const { background: backgroundColor, text: textColor } = colors;
  return useMemo(
    () =>
      sampledColor === null
        ? null
        : buildEntryAmbientTheme({ sampledColor, backgroundColor, textColor, dark }),
    [sampledColor, backgroundColor, textColor, dark],
  );
}

async function sample(uri: string): Promise<string | null> {
  try {
    const pixels = await readImagePixels(uri);
    const color = pixels && sampleRepresentativeColor(pixels);
    if (color) sampledColors.set(uri, color);
    return color;
  } catch (error) {
    console.warn("[visual-ambient] failed to sample representative color", error);
    return null;
  }
}
