import { eq, inArray } from "drizzle-orm";
import type { UserDatabase } from "../databases/registry";
import { getReadyUserDb } from "../databases/user-preparation";
import { annotations, noteFolders, notes } from "../databases/user-schema";
import { setCachedNotesDomainSnapshot } from "../journal/snapshot";
import { refileCachedNotes } from "../notes/note-cache";
import { splitIntoChunks } from "../records/chunks";
import { ARCHIVE_FOLDER_ID, ARCHIVE_FOLDER_NAME } from "./archive";
import { newFolderColumns, writeFolders } from "./folder-rows";

export interface FilingGroup {
  readonly noteIds: readonly string[];
  /** Prayers among them. */
  readonly annotationIds: readonly string[];
  readonly folderId: string | null;
}

export async function getNoteFolderId(noteId: string): Promise<string | null> {
  const db = await getReadyUserDb();
  const row = db.select({ folderId: notes.folderId }).from(notes).where(eq(notes.id, noteId)).get();
  return row?.folderId ?? null;
}

export function setNoteFolder(noteId: string, folderId: string | null): Promise<void> {
  return setFolderForRecords([noteId], [], folderId);
}

export function setFolderForRecords(
  noteIds: readonly string[],
  annotationIds: readonly string[],
  folderId: string | null,
): Promise<void> {
  return fileRecordGroups([{ noteIds, annotationIds, folderId }]);
}

export function archiveRecords(
  noteIds: readonly string[],
  annotationIds: readonly string[],
): Promise<void> {
  return setFolderForRecords(noteIds, annotationIds, ARCHIVE_FOLDER_ID);
}

/** All groups or none. Filing moves no edit time, so the journal's snapshot is emptied. */
export async function fileRecordGroups(allGroups: readonly FilingGroup[]): Promise<void> {
  const groups = allGroups.filter((group) => group.noteIds.length + group.annotationIds.length > 0);
  if (groups.length === 0) return;
  await writeFolders(
    (db, now) => {
      for (const { noteIds, annotationIds, folderId } of groups) {
        if (folderId === ARCHIVE_FOLDER_ID) ensureArchiveFolder(db, now);
        fileRows(db, notes, noteIds, folderId);
        fileRows(db, annotations, annotationIds, folderId);
      }
    },
    () => {
      setCachedNotesDomainSnapshot(null);
      for (const { noteIds, folderId } of groups) refileCachedNotes(noteIds, folderId);
    },
  );
}

/** For a transaction that is open: it tells nobody. */
export function fileRows(
  db: UserDatabase,
  table: typeof notes | typeof annotations,
  recordIds: readonly string[],
  folderId: string | null,
): void {
  for (const ids of splitIntoChunks(recordIds)) {
    db.update(table).set({ folderId }).where(inArray(table.id, ids)).run();
  }
}

function ensureArchiveFolder(db: UserDatabase, now: number): void {
  const archive = { id: ARCHIVE_FOLDER_ID, name: ARCHIVE_FOLDER_NAME, position: -1 };
  db.insert(noteFolders)
    .values({ ...newFolderColumns(now), ...archive })
    .onConflictDoNothing()
    .run();
}
