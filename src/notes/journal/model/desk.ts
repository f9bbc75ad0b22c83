import type { NoteBrowseItem } from "./browse-items";
import { notesDeskHoldsNoteBesideList, notesDeskHoldsThreeColumns } from "./desk-widths";

/**
 * "phone": the list, with a drawer. "index": sidebar and list. The others hold a note: "tight" has no
 * room for the sidebar, which waits to the left; "shared" has; "whole" shows the note alone.
 */
export type DeskForm = "phone" | "index" | "tight" | "shared" | "whole";

/** An archived note can be held too: from this width on there is no other way to read it. */
export function resolveHeldNoteId(
  all: readonly NoteBrowseItem[],
  selected: string | null,
  windowWidth: number,
): string | null {
  if (!selected || !notesDeskHoldsNoteBesideList(windowWidth)) return null;
  return all.some(({ kind, id }) => kind === "note" && id === selected) ? selected : null;
}

export function resolveDeskForm(
  window: { readonly width: number; readonly isCompact: boolean },
  holdsNote: boolean,
  wantsWholeDesk: boolean,
): DeskForm {
  if (!holdsNote) return window.isCompact ? "phone" : "index";
  if (wantsWholeDesk) return "whole";
  return notesDeskHoldsThreeColumns(window.width) ? "shared" : "tight";
}
