import type { NoteBlock } from "../../../contracts/note";
import type { NoteBlocks } from "../text/blocks";
import { flattenNoteBlocks } from "../text/flatten";

type Line = string | readonly [content: string, fields: Partial<NoteBlock>];

/** Paragraphs with the ids "a", "b", "c" and so on, unless a line says otherwise. */
export function blocksOf(...lines: readonly Line[]): NoteBlock[] {
  return lines.map((line, index) => {
    const [content, fields] = typeof line === "string" ? [line, {}] : line;
    return { id: (index + 10).toString(36), type: "paragraph", content, ...fields };
  });
}

export function shownText(blocks: NoteBlocks): string {
  return flattenNoteBlocks(blocks).displayText;
}

/** Each styled stretch as "style:words". */
export function styledWords(blocks: NoteBlocks): string[] {
  const { rawText, globalInlineStyleRanges } = flattenNoteBlocks(blocks);
  return globalInlineStyleRanges.map(
    ({ start, end, style }) => `${style}:${rawText.slice(start, end)}`,
  );
}
