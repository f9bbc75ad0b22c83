import {
  type Note,
  NoteSchema,
  type NoteTeachingDetails,
  NoteTeachingDetailsSchema,
  type NoteUpsert,
} from "../../contracts/note";
import type { RecordSyncStatus } from "../../contracts/user-record";
import { knownFields } from "../../core/builders/fields";
import { listTableColumns } from "../databases/column-list";
import type { UserDatabase } from "../databases/registry";
import { upsertRow } from "../databases/upsert";
import { notes } from "../databases/user-schema";
import { parseJsonArray, parseJsonValue, stringifyJson } from "../records/json-columns";
import { isoStringToTimestamp, nowTimestamp, timestampToIsoString } from "../records/timestamps";
import { normalizeNoteTeachingDetails } from "./teaching-details";

export type NoteRow = typeof notes.$inferSelect;

export const SELECT_NOTES = `SELECT ${listTableColumns(notes)} FROM notes`;

/** Raises a `ValidationError` for a row that is no valid note. */
export function noteFromRow(row: NoteRow): Note {
  return NoteSchema.parse({
    id: row.id,
    userId: row.userId,
    title: row.title,
    ...knownFields({
      summary: row.summaryText,
      teachingDetails: parseTeachingDetails(row.teachingDetailsJson),
    }),
    tags: parseJsonArray(row.tagsJson),
    blocks: parseJsonArray(row.blocksJson),
    folderId: row.folderId,
    createdAt: timestampToIsoString(row.createdAt),
    updatedAt: timestampToIsoString(row.updatedAt),
    deletedAt: timestampToIsoString(row.deletedAt),
    originDeviceId: row.originDeviceId,
    syncStatus: row.syncStatus,
  });
}

/** Leaves the note in its folder: filing has its own operation. */
export function writeNoteRow(
  db: UserDatabase,
  note: NoteUpsert,
  syncStatus: RecordSyncStatus,
): void {
  const details = normalizeNoteTeachingDetails(note.teachingDetails, { preserveEmpty: true });
  upsertRow(db, notes, {
    id: note.id,
    userId: note.userId ?? null,
    title: note.title,
    summaryText: note.summary ?? null,
    teachingDetailsJson: details && stringifyJson(details),
    tagsJson: stringifyJson(note.tags),
    blocksJson: stringifyJson(note.blocks),
    createdAt: isoStringToTimestamp(note.createdAt) ?? nowTimestamp(),
    updatedAt: isoStringToTimestamp(note.updatedAt) ?? nowTimestamp(),
    deletedAt: isoStringToTimestamp(note.deletedAt),
    originDeviceId: note.originDeviceId ?? null,
    syncStatus,
  });
}

/** Details that are no longer valid read as absent: they must not hide the note. */
export function parseTeachingDetails(text: string | null): NoteTeachingDetails | null {
  const details = NoteTeachingDetailsSchema.safeParse(parseJsonValue(text));
  return details.success ? details.data : null;
}
