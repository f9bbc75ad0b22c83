import { appendNoteBlocks } from "../../storage/notes/append-blocks";
import { buildComposerTextBlocks } from "./note-builders";

/** Puts into a new note what was typed for it and came too early for its editor. */
export async function keepLateWords(noteId: string, words: Promise<string>): Promise<void> {
  const blocks = (await words).split("\n").flatMap(buildComposerTextBlocks);
  if (blocks.length > 0) await appendNoteBlocks(noteId, blocks);
}
