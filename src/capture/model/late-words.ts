import { appendNoteBlocks } from "../../storage/notes/append-blocks";
import { buildTypedLines } from "./note-builders";

/** Puts into a new note what was typed for it and came too early for its editor. */
export async function keepLateWords(noteId: string, words: Promise<string>): Promise<void> {
  const typed = await words;
  if (typed.trim()) await appendNoteBlocks(noteId, buildTypedLines(typed));
}
