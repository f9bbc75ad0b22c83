import type { NoteBlock } from "../../../contracts/note";

const INDENT_STEP = "    ";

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
