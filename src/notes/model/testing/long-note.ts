import type { NoteBlock, NoteBlockType } from "../../../contracts/note";

const TYPES: readonly NoteBlockType[] = [
  "heading2",
  "paragraph",
  "paragraph",
  "bullet",
  "numbered",
];
const SENTENCE =
  "Where you go I will go and where you stay I will stay as @Ruth 1:16 has it for all who come after";

/** Blocks of 23 words, with lists, a reference and a style in each. */
export function createLongNoteBlocks(words: number): NoteBlock[] {
  return Array.from({ length: Math.ceil(words / 23) }, (_, index) => ({
    id: `block-${index}`,
    type: TYPES[index % TYPES.length] ?? "paragraph",
    content: SENTENCE,
    inlineStyleRanges: [{ start: 0, end: 12, style: "bold" }],
  }));
}
