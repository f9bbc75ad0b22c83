import type { TextSelection } from "../../model/text/selection";

/** Where a note stands on its screen. */
export interface NotePlace {
  /** Null while nobody writes in the text. */
  readonly selection: TextSelection | null;
  /** The block at the top of the page, and how far below its edge it begins; null at the note's head. */
  readonly top: { readonly blockId: string; readonly distance: number } | null;
}

let carried: { readonly noteId: string; readonly place: NotePlace } | null = null;

/** For a note that another screen draws in the next moment. */
export function carryNotePlace(noteId: string, place: NotePlace): void {
  carried = { noteId, place };
}

/** Once: who opens the note later begins at its head. */
export function takeNotePlace(noteId: string): NotePlace | null {
  const place = carried?.noteId === noteId ? carried.place : null;
  carried = null;
  return place;
}
