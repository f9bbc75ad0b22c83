import type { NoteBlock } from "../../../contracts/note";
import { isHeadingBlockType, type NoteBlocks } from "./blocks";

const INDENT_STEP = "    ";

/** The number that each numbered block shows, by its id. */
export function getNumberedListDisplayIndices(blocks: NoteBlocks): Map<string, number> {
  const numbers = new Map<string, number>();
  const counters: number[] = [];
  for (const { id, type, indent = 0 } of blocks) {
    // A list may run on under several headings.
    if (isHeadingBlockType(type)) continue;
    const level = Math.max(0, indent);
    const number = (counters[level] ?? 0) + 1;
    if (counters.length > level) counters.length = level;
    if (type !== "numbered") continue;
    counters[level] = number;
    numbers.set(id, number);
  }
  return numbers;
}

export function buildBlockDisplayPrefix(
  block: NoteBlock,
  numbers: ReadonlyMap<string, number>,
): string {
  const indentation = INDENT_STEP.repeat(Math.max(0, block.indent ?? 0));
  if (block.type === "bullet") return `${indentation}• `;
  if (block.type === "numbered") return `${indentation}${numbers.get(block.id) ?? 1}. `;
  if (block.type === "checkbox") return `${indentation}${block.checked ? "☑" : "☐"} `;
  return indentation;
}
