import { and, inArray, isNull } from "drizzle-orm";
import { createSlices } from "../../platform/system/slices";
import type { UserDatabase } from "../databases/registry";
import { getReadyUserDb, getReadyUserSQLiteDatabase } from "../databases/user-preparation";
import { noteReferenceLinks, notes } from "../databases/user-schema";
import { splitIntoChunks } from "../records/chunks";
import { deleteSyncState, readSyncState, writeSyncState } from "../records/sync-state";
import { createNotePreviewFromSerializedBlocks, parseBlockContents } from "./note-preview";
import {
  buildNoteReferenceLinkRows,
  deleteNoteReferenceLinks,
  insertNoteReferenceLinks,
} from "./reference-links";

export const BACKFILL_KEY = "note_reference_links_backfill_v2";
const DONE = "done";
/** Few enough that a transaction is over within a frame or two. */
const NOTES_PER_TRANSACTION = 25;

let backfill: Promise<void> | null = null;
let restartCount = 0;

/** Lets reads wait for an index that has never been built; they go on without it when that fails. */
export async function ensureNoteReferenceLinksBackfilled(): Promise<void> {
  backfill ??= runNoteReferenceLinksBackfill();
  const awaited = backfill;
  try {
    await awaited;
  } catch (error) {
    // All who wait come here, but only the first of them finds this run.
    if (backfill !== awaited) return;
    backfill = null;
    console.warn("[notes] Could not backfill note_reference_links index:", error);
  }
}

/** For a library whose notes were replaced. */
export async function restartNoteReferenceLinksBackfill(): Promise<void> {
  restartCount += 1;
  deleteSyncState(await getReadyUserDb(), BACKFILL_KEY);
  const run = runNoteReferenceLinksBackfill();
  backfill = run;
  try {
    await run;
  } catch (error) {
    if (backfill === run) backfill = null;
    throw error;
  }
}

/**
 * Links a few notes in each transaction, so that the screen keeps moving. A note that is saved in
 * between writes its own links: the end is right whoever comes first.
 */
export async function runNoteReferenceLinksBackfill(): Promise<void> {
  const db = await getReadyUserDb();
  if (readSyncState(db, BACKFILL_KEY) === DONE) return;

  const run = restartCount;
  const slices = createSlices();
  db.delete(noteReferenceLinks).run();
  for (const noteIds of splitIntoChunks(await listMentioningNotes(), NOTES_PER_TRANSACTION)) {
    // Another run began, on other notes.
    if (run !== restartCount) return;
    db.transaction(() => linkNotes(db, noteIds));
    if (slices.isOver()) await slices.next();
  }
  if (run === restartCount) writeSyncState(db, BACKFILL_KEY, DONE);
}

async function listMentioningNotes(): Promise<string[]> {
  const connection = await getReadyUserSQLiteDatabase();
  const rows = await connection.all<{ id: string }>(
    "SELECT id FROM notes WHERE deleted_at IS NULL AND instr(blocks_json, '@') > 0",
  );
  return rows.map(({ id }) => id);
}

function linkNotes(db: UserDatabase, noteIds: readonly string[]): void {
  const rows = db
    .select({
      noteId: notes.id,
      title: notes.title,
      summaryText: notes.summaryText,
      blocksJson: notes.blocksJson,
      noteUpdatedAt: notes.updatedAt,
    })
    .from(notes)
    .where(and(inArray(notes.id, noteIds), isNull(notes.deletedAt)))
    .all();
  const links = rows.flatMap((row) =>
    buildNoteReferenceLinkRows(
      {
        noteId: row.noteId,
        noteTitle: row.title,
        notePreview: createNotePreviewFromSerializedBlocks(row),
        noteUpdatedAt: row.noteUpdatedAt,
      },
      parseBlockContents(row.blocksJson),
    ),
  );
  deleteNoteReferenceLinks(db, noteIds);
  insertNoteReferenceLinks(links);
}
