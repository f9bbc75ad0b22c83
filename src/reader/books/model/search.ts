import { getBookMatch } from "../../../core/book-match";
import { BIBLE_BOOKS, bookNameToOsis, isValidChapter } from "../../../core/books";

export interface BibleLibrarySearchResult {
  readonly trimmedQuery: string;
  /** When the text means one book. */
  readonly matchedBook: string | null;
  /** When it also names a chapter that the book has. */
  readonly matchedChapter: number | null;
  /** In the order of the Bible. */
  readonly filteredBooks: readonly string[];
}

// "Song of Solomon 2", "1cor13", "ps23".
const BOOK_AND_CHAPTER = [/^(.*\D)\s+(\d+)$/s, /^(\d\s*[a-z]+)\s*(\d+)$/i, /^([a-z]+)(\d+)$/i];

export function resolveBibleLibrarySearch(query: string): BibleLibrarySearchResult {
  const trimmedQuery = query.trim();
  const found = (book: string, matchedChapter: number | null) => ({
    trimmedQuery,
    matchedBook: book,
    matchedChapter,
    filteredBooks: [book],
  });
  for (const shape of BOOK_AND_CHAPTER) {
    const [, bookText = "", digits] = shape.exec(trimmedQuery) ?? [];
    const book = getBookMatch(bookText);
    if (book && isValidChapter(book, Number(digits))) return found(book, Number(digits));
  }
  const book = getBookMatch(trimmedQuery);
  if (book) return found(book, null);

  const typed = squash(trimmedQuery);
  const filteredBooks = BIBLE_BOOKS.filter(
    (name) => squash(name).includes(typed) || squash(bookNameToOsis(name)).includes(typed),
  );
  return { trimmedQuery, matchedBook: null, matchedChapter: null, filteredBooks };
}

function squash(text: string): string {
  return text.toLowerCase().replace(/[^a-z0-9]/g, "");
}
