import { type Note, NoteSchema } from "../../contracts/note";
import { keyValueStore } from "../../platform/kv/kv";
import { parseJsonValue } from "../records/json-columns";

// On a full device the database refuses a note while this small store still takes it.
const KEY = "selvandrine:unsaved-notes";

export function listUnsavedNoteIds(): string[] {
  return [...readCopies().keys()];
}

export function readUnsavedNote(noteId: string): Note | null {
  const copy = NoteSchema.safeParse(readCopies().get(noteId));
  return copy.success ? copy.data : null;
}

/** False when there is no room here either. */
export function keepUnsavedNote(note: Note): boolean {
  return writeCopies(readCopies().set(note.id, note));
}

export function dropUnsavedNote(noteId: string): void {
  const copies = readCopies();
  if (copies.delete(noteId)) writeCopies(copies);
}

export function dropUnsavedNotes(): void {
  writeCopies(new Map());
}

function readCopies(): Map<string, unknown> {
  try {
    const stored = parseJsonValue(keyValueStore.get().getString(KEY));
    return new Map(typeof stored === "object" && stored !== null ? Object.entries(stored) : []);
  } catch (error) {
    console.warn("Unsaved notes could not be read:", error);
    return new Map();
  }
}

function writeCopies(copies: ReadonlyMap<string, unknown>): boolean {
  try {
    if (copies.size === 0) keyValueStore.get().remove(KEY);
    else keyValueStore.get().set(KEY, JSON.stringify(Object.fromEntries(copies)));
    return true;
  } catch (error) {
    console.warn("Unsaved notes could not be kept:", error);
    return false;
  }
}
