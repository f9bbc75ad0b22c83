import { rememberByIdentity } from "../../core/remember";
import type { Style } from "../../platform/view/types";
import { type AppearanceSnapshot, useAppearance } from "../theme/appearance";
import { scaleReadingMetric } from "../theme/reader-appearance";

export const PROSE_FONT_SIZE = 17;
export const PROSE_LINE_HEIGHT = 28;

/** Long study text, in the face and size that the person reads in. */
export function useProseStyle(): Style {
  return getProseStyle(useAppearance());
}

/** The same for a factory of live styles. */
export const getProseStyle = rememberByIdentity(
  (appearance: AppearanceSnapshot): Style => ({
    ...getReadingType(appearance, PROSE_FONT_SIZE, PROSE_LINE_HEIGHT),
    color: appearance.theme.colors.textBody,
  }),
);

/** The reader's face at sizes given for the standard text size. */
export function getReadingType(
  { resolvedReaderAppearance: reader }: AppearanceSnapshot,
  fontSize: number,
  lineHeight: number,
): Style {
  return {
    fontFamily: reader.fontFamily,
    fontSize: scaleReadingMetric(fontSize, reader),
    lineHeight: scaleReadingMetric(lineHeight, reader),
  };
}

/** A link that keeps the type of its sentence and shows by its underline alone. */
export function getLinkStyle(lineColor: string): Style {
  return {
    textDecorationLine: "underline",
    textDecorationColor: lineColor,
    textUnderlineOffset: 3,
  };
}
