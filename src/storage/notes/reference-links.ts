import type { NoteUpsert } from "../../contracts/note";
import { extractLinkedReferencesFromContent } from "../../core/note-text/mentions";
import { parseReference } from "../../core/references";
import { getUserSQLiteDatabase } from "../databases/registry";
import type { noteReferenceLinks } from "../databases/user-schema";
import { isGiven } from "../records/chunks";
import { stringifyJson } from "../records/json-columns";
import { isoStringToTimestamp, nowTimestamp } from "../records/timestamps";
import { createNotePreview } from "./note-preview";

/** A passage that a note mentions, with what a list of notes shows. */
export type NoteReferenceLink = typeof noteReferenceLinks.$inferSelect;

interface LinkedNote {
  readonly noteId: string;
  readonly noteTitle: string;
  readonly notePreview: string;
  /** Milliseconds since the epoch. */
  readonly noteUpdatedAt: number;
}

/** One row for each passage, however often the note mentions it. */
export function buildNoteReferenceLinkRows(
  note: LinkedNote,
  blocks: readonly { readonly content: string }[],
): NoteReferenceLink[] {
  const rows = new Map<string, NoteReferenceLink>();
  for (const reference of blocks.flatMap(({ content }) =>
    extractLinkedReferencesFromContent(content),
  )) {
    const parsed = parseReference(reference);
    if (!parsed || parsed.verse < 1) continue;
    const { book, chapter, verse } = parsed;
    const verseEnd = Math.max(parsed.endVerse ?? verse, verse);
    const id = [note.noteId, book, chapter, verse, verseEnd].join(":");
    if (!rows.has(id)) rows.set(id, { id, ...note, book, chapter, verseStart: verse, verseEnd });
  }
  return [...rows.values()];
}

/** Belongs in the transaction that writes the note. */
export function replaceNoteReferenceLinksForNote(note: NoteUpsert): void {
  deleteNoteReferenceLinks([note.id]);
  if (!note.deletedAt) insertNoteReferenceLinks(listLinksOfNote(note));
}

function listLinksOfNote(note: NoteUpsert): NoteReferenceLink[] {
  const linkedNote = {
    noteId: note.id,
    noteTitle: note.title,
    notePreview: createNotePreview(note),
    noteUpdatedAt: isoStringToTimestamp(note.updatedAt) ?? nowTimestamp(),
  };
  return buildNoteReferenceLinkRows(linkedNote, note.blocks);
}

export const DELETE_LINKS = `DELETE FROM note_reference_links WHERE ${isGiven("note_id")}`;

export function deleteNoteReferenceLinks(noteIds: readonly string[]): void {
  getUserSQLiteDatabase().runSync(DELETE_LINKS, [stringifyJson(noteIds)]);
}

function insertNoteReferenceLinks(rows: readonly NoteReferenceLink[]): void {
  if (rows.length > 0) getUserSQLiteDatabase().runSync(INSERT_LINKS, [stringifyLinks(rows)]);
}

export const LINK_COLUMNS = [
  ...["id", "note_id", "note_title", "note_preview", "note_updated_at"],
  ...["book", "chapter", "verse_start", "verse_end"],
];

/** Takes any number of rows as one JSON list; a condition on `value`, the row, may follow. */
export const INSERT_LINKS = `INSERT OR REPLACE INTO note_reference_links (${LINK_COLUMNS})
  SELECT ${LINK_COLUMNS.map((_, at) => `value ->> ${at}`)} FROM json_each(?)`;

export function stringifyLinks(rows: readonly NoteReferenceLink[]): string {
  return stringifyJson(
    rows.map((row) => [
      ...[row.id, row.noteId, row.noteTitle, row.notePreview, row.noteUpdatedAt],
      ...[row.book, row.chapter, row.verseStart, row.verseEnd],
    ]),
  );
}
