import type { AtlasAction } from "./reducer";
import { SHEET } from "./sheet";
import type { AtlasState } from "./state";

/** Null leaves the Atlas, so that a link from the reader returns there in one step. */
export function getBackButtonAction(state: AtlasState): AtlasAction | null {
  const { subject, history, page, linkedPage } = state;
  if (subject.kind === "browse") return isListOpen(state) ? { type: "collapsed" } : null;
  return history.length > 0 || page !== linkedPage ? { type: "went-back" } : null;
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
