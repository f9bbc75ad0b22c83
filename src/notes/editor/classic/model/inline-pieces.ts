import type { NoteInlineStyleRange } from "../../../../contracts/note";
import type { NoteContentToken } from "../../../../core/note-text/mentions";
import { normalizeInlineStyleRanges } from "../../../model/text/style-ranges";

/** A reference, or a stretch of text in which no style begins or ends. */
export type InlinePiece = NoteContentToken & {
  readonly styles: readonly NoteInlineStyleRange["style"][];
};

export function cutInlinePieces(
  tokens: readonly NoteContentToken[],
  styleRanges: readonly NoteInlineStyleRange[] | undefined,
): InlinePiece[] {
  const ranges = normalizeInlineStyleRanges(styleRanges, tokens.at(-1)?.end ?? 0);
  const over = (start: number, end: number) =>
    ranges.filter((range) => range.start < end && range.end > start);
  const stylesOver = (start: number, end: number) => over(start, end).map(({ style }) => style);

  return tokens.flatMap((token): InlinePiece[] => {
    if (token.type === "reference") {
      const styles = stylesOver(token.start, token.end).filter((style) => style !== "highlight");
      return [{ ...token, styles }];
    }
    const inner = over(token.start, token.end)
      .flatMap(({ start, end }) => [start, end])
      .filter((cut) => cut > token.start && cut < token.end);
    const starts = [...new Set([token.start, ...inner])].sort((a, b) => a - b);
    return starts.flatMap((start, index) => {
      const end = starts[index + 1] ?? token.end;
      const text = token.text.slice(start - token.start, end - token.start);
      return text ? [{ type: "text", text, start, end, styles: stylesOver(start, end) }] : [];
    });
  });
}
