import { decodeHtmlEntities } from "../html-entities";
import { collapseWhitespace } from "../text";
import { parseBlocksFromMhcPlainText } from "./commentary-blocks";
import { parseBlocksFromHtml } from "./html-blocks";
import { extractTextFromTokens, tokenizeInlineHtml } from "./inline";
import type {
  RichBlock,
  RichContentBlock,
  RichDocument,
  RichInlineToken,
  RichSection,
  RichTextSource,
} from "./model";
import { parseBlocksFromPlainText } from "./plain-text-blocks";
import { toSentencePreview } from "./sentence-preview";

/** Turns a stored study text into sections of paragraphs and lists. */
export function buildRichDocument(source: RichTextSource): RichDocument {
  const blocks = [...readBlocks(source)];
  if (blocks.length > 0) {
    return { sections: assembleSections(blocks), leadPreview: previewFirstBlock(blocks) };
  }
  const { tokens, text } = readLooseText(source);
  const leadPreview = toSentencePreview(text);
  if (text === "") return { sections: [], leadPreview };
  const paragraph: RichContentBlock = { type: "paragraph", tokens, placementIds: ["b1"] };
  return { sections: assembleSections([paragraph]), leadPreview };
}

/** The lead preview of `buildRichDocument`, read no further than the first block. */
export function readLeadPreview(source: RichTextSource): string {
  let isEmpty = true;
  for (const block of readBlocks(source)) {
    if (block.type !== "heading") return previewFirstBlock([block]);
    isEmpty = false;
  }
  return isEmpty ? toSentencePreview(readLooseText(source).text) : "";
}

/** HTML without any block element is read as plain text; its links are still understood. */
function* readBlocks(source: RichTextSource): Generator<RichBlock> {
  const html = source.html?.trim() ?? "";
  let isEmpty = true;
  for (const block of parseBlocksFromHtml(html)) {
    isEmpty = false;
    yield block;
  }
  if (!isEmpty) return;
  const text = html || (source.text?.trim() ?? "");
  yield* source.format === "mhcCommentary"
    ? parseBlocksFromMhcPlainText(text)
    : parseBlocksFromPlainText(text);
}

/** A source in which no block was found: markup without any text is shown as it stands. */
function readLooseText(source: RichTextSource): {
  readonly tokens: readonly RichInlineToken[];
  readonly text: string;
} {
  const text = collapseWhitespace(
    decodeHtmlEntities(source.text?.trim() || source.html?.trim() || ""),
  );
  const tokens = tokenizeInlineHtml(text);
  return tokens.length > 0
    ? { tokens, text: extractTextFromTokens(tokens) }
    : { tokens: [{ type: "text", text }], text };
}

function assembleSections(blocks: readonly RichBlock[]): RichSection[] {
  const sections: RichSection[] = [];
  let id = "overview";
  let title = "Overview";
  let content: RichContentBlock[] = [];
  const closeSection = () => {
    sections.push({ id, title, placementId: `s${sections.length + 1}`, blocks: content });
    content = [];
  };

  for (const block of blocks) {
    if (block.type !== "heading") {
      content.push(block);
      continue;
    }
    if (content.length > 0) closeSection();
    id = `section-${sections.length + 1}`;
    title = block.title;
  }
  if (content.length > 0 || sections.length === 0) closeSection();
  return sections;
}

function previewFirstBlock(blocks: readonly RichBlock[]): string {
  const first = blocks.find((block) => block.type !== "heading");
  const tokens = first?.type === "list" ? first.items[0]?.tokens : first?.tokens;
  return toSentencePreview(extractTextFromTokens(tokens ?? []));
}
