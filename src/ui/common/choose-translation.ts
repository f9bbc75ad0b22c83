import { setPreferredTranslationId } from "../../core/state/reader-preferences";
import { alertFailure } from "./alert-failure";

/** A choice that could not be kept does not show, and the person is told why. */
export function chooseTranslation(id: string): void {
  try {
    setPreferredTranslationId(id);
  } catch (error) {
    alertFailure("Could not change the translation")(error);
  }
}
