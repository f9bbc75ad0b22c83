import { notifyLibraryChanged } from "../library-changes";
import { forgetOutboxIndex } from "../records/outbox";
import { clearNoteCache, notifyNoteListeners } from "./note-cache";
import { restartNoteReferenceLinksBackfill } from "./reference-links-backfill";
import { dropUnsavedNotes } from "./unsaved-notes";

/** Call it after the tables of the library were replaced: views read again when it is done. */
export async function rebuildNoteDerivedStateAfterLibraryRestore(): Promise<void> {
  clearNoteCache();
  dropUnsavedNotes();
  forgetOutboxIndex();
  await restartNoteReferenceLinksBackfill();
  notifyNoteListeners(null);
  notifyLibraryChanged();
}
