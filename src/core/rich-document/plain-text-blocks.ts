import { createBlockMaker, type SourceListItem } from "./block-maker";
import { breakLines } from "./html-text";
import type { RichBlock } from "./model";

export function normalizePlainTextSource(text: string): string {
  return breakLines(text).replace(/\r\n?/g, "\n").trim();
}

/** Blank lines end a paragraph, "- " begins a list item, two spaces indent it by one level. */
export function* parseBlocksFromPlainText(text: string): Generator<RichBlock> {
  const make = createBlockMaker();
  let paragraph: string[] = [];
  let items: SourceListItem[] = [];

  function* endParagraph(): Generator<RichBlock> {
    const block = make.paragraph(paragraph.join(" "));
    paragraph = [];
    if (block) yield block;
  }
  function* endList(): Generator<RichBlock> {
    const block = make.list(false, items);
    items = [];
    if (block) yield block;
  }

  for (const line of normalizePlainTextSource(text).split("\n")) {
    const [, indent, html] = /^(\s*)-\s+(.*)$/.exec(line.replaceAll("\t", "  ")) ?? [];
    if (indent !== undefined && html !== undefined) {
      yield* endParagraph();
      items.push({ html: html.trim(), level: Math.floor(indent.length / 2) });
      continue;
    }
    const words = line.trim();
    if (words === "") yield* endParagraph();
    else paragraph.push(words);
    yield* endList();
  }
  yield* endParagraph();
  yield* endList();
}
