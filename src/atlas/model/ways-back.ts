import type { AtlasAction } from "./reducer";
import { SHEET } from "./sheet";
import type { AtlasState } from "./state";

/** Null leaves the Atlas, so that a link from the reader returns there in one step. */
export function getBackButtonAction(state: AtlasState): AtlasAction | null {
  if (state.history.length > 0) return { type: "went-back" };
  return isListOpen(state) ? { type: "collapsed" } : null;
}

/** Escape undoes one thing at a time, and never leaves the Atlas. */
export function getEscapeAction(state: AtlasState): AtlasAction | null {
  if (!state.isWide && state.sheetIndex > SHEET.minimum) {
    return { type: "moved-sheet", index: SHEET.minimum };
  }
  if (state.subject.kind !== "browse") return { type: "went-back" };
  return isListOpen(state) ? { type: "collapsed" } : null;
}

function isListOpen({ subject, isWide, sheetIndex }: AtlasState): boolean {
  return subject.kind === "browse" && !isWide && sheetIndex > SHEET.closed;
}
