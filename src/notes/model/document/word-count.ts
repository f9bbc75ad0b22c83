import type { NoteBlock } from "../../../contracts/note";
import { rememberByIdentity } from "../../../core/remember";
import type { NoteBlocks } from "../text/blocks";

const countBlockWords = rememberByIdentity(
  ({ content }: NoteBlock) => content.match(/\S+/g)?.length ?? 0,
);

/** Of the body alone. */
export function countNoteWords(blocks: NoteBlocks): number {
  return blocks.reduce((sum, block) => sum + countBlockWords(block), 0);
}
