import type { Note } from "../../../contracts/note";
import { mentionEachPart } from "../../../core/note-text/mentions";
import { normalizeBlocksForPersistence } from "../integrity/canonical";
import { type NoteBlocks, reviseBlock } from "../text/blocks";

/** A note in an editor's hands: its blocks are in canonical form, and their list is never copied. */
export interface EditedNote extends Omit<Note, "blocks"> {
  readonly blocks: NoteBlocks;
}

export function toEditedNote(note: EditedNote): EditedNote {
  return { ...note, blocks: normalizeBlocksForPersistence(note.blocks) };
}

/**
 * Captures once ended with "@John 3:16-18, 20 ", which loses verse 20 to the next word. A text without the
 * last space was typed, and stays as it is.
 */
export function mentionEachCapturedPart(note: EditedNote): EditedNote {
  const blocks = note.blocks.map((block) => {
    const content = block.content.endsWith(" ") ? mentionEachPart(block.content) : block.content;
    return content === block.content ? block : reviseBlock(block, { content });
  });
  return blocks.every((block, at) => block === note.blocks[at]) ? note : { ...note, blocks };
}

export function toStoredNote(note: EditedNote): Note {
  return { ...note, blocks: [...note.blocks] };
}
