/** What a reader command or a capture points at. */
export interface ReadingAnchor {
  readonly kind: "chapter" | "verse" | "range";
  /** "chapter-fallback" when nothing is selected and the whole chapter stands in. */
  readonly source: "chapter-fallback" | "verse";
  readonly book: string;
  readonly chapter: number;
  readonly verse?: number;
  readonly startVerse?: number;
  readonly endVerse?: number;
  /** "John 3", "John 3:16" or "John 3:16-18". */
  readonly reference: string;
  /** Plain text of the first verse. */
  readonly excerpt?: string;
}

export function createChapterFallbackAnchor(book: string, chapter: number): ReadingAnchor {
  return {
    kind: "chapter",
    source: "chapter-fallback",
    book,
    chapter,
    reference: `${book} ${chapter}`,
  };
}
