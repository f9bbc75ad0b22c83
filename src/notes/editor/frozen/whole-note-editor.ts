import { NoteBody } from "../live/view/note-body";

/** The text alone, for a page that provides an editor controller of the frozen edition. */
export const WholeNoteEditorV2 = NoteBody;
