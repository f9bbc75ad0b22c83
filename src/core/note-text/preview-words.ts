import { collapseWhitespace, cutText, truncateText } from "../text";
import { tokenizeNoteContent } from "./mentions";

/**
 * What a list says of a note beneath its title: references in their usual form and without their
 * sign. Empty for a note without words, which has its title for a preview.
 */
export function toPreviewWords(preview: string, title: string, maxLength: number): string {
  // A first line may be as long as a note.
  const start = cutText(preview, 2 * maxLength);
  const words = start.includes("@")
    ? tokenizeNoteContent(start)
        .map(({ text }) => text)
        .join("")
    : start;
  return words === collapseWhitespace(title) ? "" : truncateText(words, maxLength);
}
