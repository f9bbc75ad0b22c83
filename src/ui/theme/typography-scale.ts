import { setTypographyScale } from "../../platform/view/style-sheet";

/** The sizes in style sheets were drawn for a larger system font than the phones have. */
export const ANDROID_TYPOGRAPHY_SCALE = 0.96;

/** Before the first style sheet of a screen is made: those that exist keep their numbers. */
export function installAndroidTypographyScale(): void {
  setTypographyScale(ANDROID_TYPOGRAPHY_SCALE);
}
