import { type Note, NoteSchema } from "../../contracts/note";
import { unsavedNotes } from "../records/unsaved-copies";

/** A note whole, as the library refused to store it. */
export function readUnsavedNote(noteId: string): Note | null {
  const copy = NoteSchema.safeParse(unsavedNotes.read(noteId));
  return copy.success ? copy.data : null;
}
