import { inArray } from "drizzle-orm";
import type { Annotation } from "../../contracts/annotation";
import type { Note } from "../../contracts/note";
import type { SyncEntityType } from "../../contracts/sync";
import { describeAnnotationDeletion } from "../annotations/annotation-writes";
import { getReadyUserDb } from "../databases/user-preparation";
import { annotations, notes } from "../databases/user-schema";
import { describeNoteDeletion } from "../notes/note-writes";
import { flushOpenNotes } from "../notes/open-notes";
import {
  deleteNoteReferenceLinks,
  insertNoteReferenceLinks,
  listLinksOfNote,
} from "../notes/reference-links";
import type { RecordChange } from "../record-changes";
import { splitIntoChunks } from "../records/chunks";
import { enqueueSyncMutations, prepareOutbox } from "../records/outbox";
import { type RecordWrite, writeRecords } from "../records/record-write";
import { planSoftDelete } from "../records/soft-delete";
import { nowTimestamp } from "../records/timestamps";

/** As they were before. */
export interface DeletedRecords {
  readonly notes: readonly Note[];
  readonly annotations: readonly Annotation[];
}

const LIVE = "AND deleted_at IS NULL";

/** All of them or none. */
export async function deleteJournalRecords(
  noteIds: readonly string[],
  annotationIds: readonly string[],
): Promise<DeletedRecords> {
  // A save that came later would bring its note back.
  await flushOpenNotes();
  const db = await getReadyUserDb();
  await prepareOutbox();
  const ofNotes = planSoftDelete(db, noteIds, describeNoteDeletion(db, LIVE));
  const ofAnnotations = planSoftDelete(db, annotationIds, describeAnnotationDeletion(LIVE));
  writeRecords(db, ofNotes.write, ofAnnotations.write);
  return { notes: ofNotes.deleted, annotations: ofAnnotations.deleted };
}

/** All of them or none, each in its folder, with a new edit time. */
export async function restoreJournalRecords(deleted: DeletedRecords): Promise<void> {
  const db = await getReadyUserDb();
  await prepareOutbox();
  const now = nowTimestamp();
  const updatedAt = new Date(now).toISOString();

  function plan<Item extends Note | Annotation>(
    table: typeof notes | typeof annotations,
    entityType: SyncEntityType,
    records: readonly Item[],
    toChange: (restored: Item) => RecordChange,
  ) {
    const ids = records.map(({ id }) => id);
    const payloads = records.map(({ folderId: _folder, syncStatus: _status, ...record }) => ({
      ...record,
      deletedAt: null,
      updatedAt,
    }));
    const write: RecordWrite = {
      store() {
        for (const chunk of splitIntoChunks(ids)) {
          db.update(table)
            .set({ deletedAt: null, updatedAt: now, syncStatus: "pending_push" })
            .where(inArray(table.id, chunk))
            .run();
        }
      },
      follow() {
        if (ids.length === 0) return null;
        const operation = "update" as const;
        const changes = payloads.map((payload) => ({ entityId: payload.id, operation, payload }));
        return enqueueSyncMutations(db, entityType, changes);
      },
      changes: () => records.map((record) => toChange({ ...record, deletedAt: null, updatedAt })),
    };
    return { ids, payloads, write };
  }

  const ofNotes = plan(notes, "note", deleted.notes, (note) => ({
    kind: "note-stored",
    note,
    syncStatus: "pending_push",
  }));
  const ofAnnotations = plan(annotations, "annotation", deleted.annotations, (annotation) => ({
    kind: "annotation-stored",
    annotation,
  }));
  writeRecords(db, ofAnnotations.write, {
    ...ofNotes.write,
    follow() {
      // The deletion took their links away, unless that part of it failed.
      deleteNoteReferenceLinks(db, ofNotes.ids);
      insertNoteReferenceLinks(ofNotes.payloads.flatMap(listLinksOfNote));
      return ofNotes.write.follow();
    },
  });
}
