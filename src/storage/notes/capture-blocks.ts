import type { NoteBlock } from "../../contracts/note";

/** An empty bullet or heading was made on purpose, and stays. */
export function normalizeCaptureBlocks(blocks: readonly NoteBlock[]): NoteBlock[] {
  return blocks.filter((block) => !isBlankParagraph(block));
}

/** After the note's own blocks, or in place of the one empty paragraph that a new note has. */
export function mergeNoteCaptureBlocks(
  existing: readonly NoteBlock[],
  added: readonly NoteBlock[],
): NoteBlock[] {
  const isPlaceholder = existing.length === 1 && existing.every(isBlankParagraph);
  return isPlaceholder && added.length > 0 ? [...added] : [...existing, ...added];
}

function isBlankParagraph({ type, content }: NoteBlock): boolean {
  return type === "paragraph" && content.trim() === "";
}
