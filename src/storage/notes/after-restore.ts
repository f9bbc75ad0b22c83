import { notifyRecordsChanged } from "../record-changes";
import { forgetOutboxIndex } from "../records/outbox";
import { dropUnsavedCopies } from "../records/unsaved-copies";
import { clearNoteCache } from "./note-cache";
import { restartNoteReferenceLinksBackfill } from "./reference-links-backfill";

/** Call it after the tables of the library were replaced: views read again when it is done. */
export async function rebuildNoteDerivedStateAfterLibraryRestore(): Promise<void> {
  clearNoteCache();
  dropUnsavedCopies();
  forgetOutboxIndex();
  await restartNoteReferenceLinksBackfill();
  notifyRecordsChanged([{ kind: "all-replaced" }]);
}
