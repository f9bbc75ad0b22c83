import { createContext, useContext } from "react";
import type { PaperTheme } from "../../../ui/theme/paper-theme";

export const ComposerPaperContext = createContext<PaperTheme | null>(null);

/** One object for the whole composer, so that its styles are built once. */
export function useComposerPaper(): PaperTheme {
  const paper = useContext(ComposerPaperContext);
  if (!paper) throw new Error("This view belongs inside EditorComposer.");
  return paper;
}
