import { rememberByIdentity } from "../../core/remember";
import type { Style } from "../../platform/view/types";
import type { PaperTheme } from "./paper-theme";

/** Styles that are built once for each paper theme. */
export function createPaperStyles<const Sheet extends Readonly<Record<string, Style>>>(
  build: (paper: PaperTheme) => Sheet,
): (paper: PaperTheme) => { readonly [Name in keyof Sheet]: Style } {
  return rememberByIdentity(build);
}
