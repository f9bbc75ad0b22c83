import { getTableColumns } from "drizzle-orm";
import type { SQLiteTable } from "drizzle-orm/sqlite-core";
import { NoteSchema } from "../../contracts/note";
import { readCopy } from "../../storage/annotations/unsaved-words";
import { annotations, notes } from "../../storage/databases/user-schema";
import { toNoteColumns } from "../../storage/notes/note-rows";
import { toStoredWords } from "../../storage/prayers/prayer";
import { stringifyJson } from "../../storage/records/json-columns";
import { unsavedNotes } from "../../storage/records/unsaved-copies";
import type { ArchiveLibrary, ArchiveRow } from "../model/archive-tables";

interface Unsaved {
  readonly time: number;
  readonly columns: ArchiveRow;
}

/** The library with the words that a full device, or a damaged file, refused to store. */
export function addUnsavedWords(library: ArchiveLibrary): ArchiveLibrary {
  return {
    ...library,
    notes: library.notes.map((row) => bringUpToDate(row, findUnsavedNote(`${row.id}`))),
    annotations: library.annotations.map((row) =>
      bringUpToDate(row, findUnsavedAnnotation(`${row.id}`)),
    ),
  };
}

/** A killed browser can bring back a copy that was removed: then the row is the newer one. */
function bringUpToDate(row: ArchiveRow, unsaved: Unsaved | null): ArchiveRow {
  if (!unsaved || row.deleted_at !== null || unsaved.time <= Number(row.updated_at)) return row;
  return { ...row, ...unsaved.columns, updated_at: unsaved.time };
}

function findUnsavedNote(id: string): Unsaved | null {
  const copy = NoteSchema.safeParse(unsavedNotes.read(id));
  if (!copy.success) return null;
  const { data: note } = copy;
  return { time: Date.parse(note.updatedAt), columns: nameColumns(notes, toNoteColumns(note)) };
}

function findUnsavedAnnotation(id: string): Unsaved | null {
  const { words, time } = readCopy(id) ?? {};
  if (!words || !time) return null;
  if (words.kind === "annotation") return { time, columns: { text: words.text } };
  const { points, ...columns } = toStoredWords(words);
  return {
    time,
    columns: nameColumns(annotations, { ...columns, pointsJson: stringifyJson(points) }),
  };
}

function nameColumns(table: SQLiteTable, fields: ArchiveRow): ArchiveRow {
  const columns = getTableColumns(table);
  return Object.fromEntries(
    Object.entries(fields).map(([field, value]) => [columns[field]?.name ?? field, value]),
  );
}
