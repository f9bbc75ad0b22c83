import type { Bible, BibleBook } from "../pipeline/types";

export function collectBible(
  name: string,
  label: string,
  sourceId: string,
  books: readonly BibleBook[],
): Bible {
  const chapters = books.flatMap((book) => book.chapters);
  const verses = new Map(
    chapters.flatMap((chapter) => chapter.verses.map((verse) => [verse.osis, verse] as const)),
  );
  return { name, label, sourceId, books, verses };
}
