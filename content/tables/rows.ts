import type { SqlValue } from "../pipeline/types";

/** The core text's key in every pack, whichever Bible it is. */
export const TRANSLATION_ID = "bsb";

export function verseId(osis: string): string {
  return `${TRANSLATION_ID}:${osis}`;
}

/** Alphabetical order passes over the article: "The Crucifixion" stands under C. */
export function toSortTitle(title: string): string {
  return title.toLowerCase().replace(/^the /u, "");
}

/** "Gen.1" for "Gen.1.3" */
export function chapterOf(osis: string): string {
  return osis.slice(0, osis.lastIndexOf("."));
}

interface ChapterPlace {
  readonly osis: string;
  readonly num: number;
}

/** The columns by which a chapter's row is found. */
export function chapterKey(book: ChapterPlace, chapter: number): Record<string, SqlValue> {
  return {
    id: `${TRANSLATION_ID}:${book.osis}.${chapter}`,
    translation_id: TRANSLATION_ID,
    book_osis: book.osis,
    book_num: book.num,
    chapter,
  };
}
