import type { NoteBlock, NoteBlockType } from "../../../contracts/note";

export interface NoteOutlineItem {
  readonly blockId: string;
  readonly level: 1 | 2 | 3;
  readonly title: string;
}

const LEVELS: ReadonlyMap<NoteBlockType, NoteOutlineItem["level"]> = new Map([
  ["heading1", 1],
  ["heading2", 2],
  ["heading3", 3],
]);

export function buildNoteOutline(blocks: readonly NoteBlock[]): NoteOutlineItem[] {
  return blocks.flatMap(({ id, type, content }) => {
    const level = LEVELS.get(type);
    return level ? [{ blockId: id, level, title: content.trim() || "Untitled section" }] : [];
  });
}
