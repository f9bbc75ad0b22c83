import type { BookOverviewSourceAttribution } from "../../contracts/book-overview";
import { formatSourceLabel } from "../../core/presentations/sources";
import { joinMetaLine } from "../../core/text";

interface Attributed {
  readonly sourceAttribution: readonly BookOverviewSourceAttribution[];
}

/** Each source once, the chapter's before the book's. */
export function getSourcesText(chapter: Attributed | null, book: Attributed | null): string {
  const sources = [chapter, book].flatMap((record) => record?.sourceAttribution ?? []);
  return joinMetaLine([...new Set(sources.map(formatSourceLabel))]);
}
