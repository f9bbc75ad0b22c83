import type { BibleVerse } from "../../contracts/scripture-chapter";
import { collapseWhitespace } from "../text";
import type { ReadingAnchor } from "./reading-anchor";

/** The words of a verse on one line, as they are quoted, copied and offered. */
export function getVerseAnchorText(verse: Pick<BibleVerse, "runs" | "textHtml">): string {
  const { runs, textHtml } = verse;
  return collapseWhitespace(
    runs?.length ? runs.map((run) => run.text).join("") : textHtml.replace(/<[^>]*>/g, ""),
  );
}

/** A passage as it leaves the app, for the clipboard and the share sheet. */
export function buildScriptureAnchorExportText({
  reference,
  excerpt,
}: Pick<ReadingAnchor, "reference" | "excerpt">): string {
  return excerpt ? `${reference}\n${excerpt}` : reference;
}
