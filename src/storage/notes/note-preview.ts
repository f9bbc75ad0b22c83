import { cutText } from "../../core/text";
import { getPrimaryNotePreviewText } from "../display/note-text";
import { parseJsonArray } from "../records/json-columns";

/** UTF-16 units. */
const PREVIEW_LENGTH = 140;

export function createNotePreview(note: Parameters<typeof getPrimaryNotePreviewText>[0]): string {
  return cutText(getPrimaryNotePreviewText(note), PREVIEW_LENGTH);
}

interface SerializedNote {
  readonly title: string;
  readonly summaryText: string | null;
  readonly blocksJson: string;
}

/** The same from a stored row, for lists that need no whole notes. */
export function createNotePreviewFromSerializedBlocks(note: SerializedNote): string {
  return createNotePreview({
    title: note.title,
    summary: note.summaryText,
    blocks: parseBlockContents(note.blocksJson),
  });
}

/** The texts of stored blocks; whatever is no text reads as empty. */
export function parseBlockContents(blocksJson: string): { readonly content: string }[] {
  return parseJsonArray(blocksJson).map((block) => {
    const isBlock = typeof block === "object" && block !== null && "content" in block;
    return { content: isBlock && typeof block.content === "string" ? block.content : "" };
  });
}
