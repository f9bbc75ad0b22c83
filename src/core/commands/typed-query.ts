import { getBookMatch } from "../book-match";
import { type ChapterLocation, isValidChapter } from "../books";
import { type ParsedReference, parseReference } from "../references";

/** What a typed command can mean. */
interface TypedQuery {
  readonly verse: ParsedReference | null;
  readonly chapter: ChapterLocation | null;
  readonly book: string | null;
  /** Reads like words to search for, not like a place in the Bible. */
  readonly isFreeForm: boolean;
}

export function readTypedQuery(query: string): TypedQuery {
  const verse = parseReference(query);
  const chapter = verse ? null : parseChapter(query);
  const book = (chapter ?? verse)?.book ?? getBookMatch(query) ?? matchLeadingBook(query);
  const isFreeForm = !verse && !chapter && readsLikeText(query, book !== null);
  return { verse, chapter, book, isFreeForm };
}

function parseChapter(query: string): ChapterLocation | null {
  const [, bookText, digits] = /^(.*?\S)\s+(\d+)$/s.exec(query) ?? [];
  const book = bookText === undefined ? null : getBookMatch(bookText);
  const chapter = Number(digits);
  return book !== null && isValidChapter(book, chapter) ? { book, chapter } : null;
}

/** The book of "Genesis 51" or "John 3:": no place to open, but a book to browse. */
function matchLeadingBook(query: string): string | null {
  const [, bookText] = /^(.*?\S)\s+\d+(?::.*)?$/s.exec(query) ?? [];
  return bookText === undefined ? null : getBookMatch(bookText);
}

function readsLikeText(query: string, namesBook: boolean): boolean {
  const words = query.split(/\s+/);
  if (words.length >= 3) return true;
  if (words.length === 2 && !/^\d+$/.test(words[1] ?? "") && query.length > 8) return true;
  return !namesBook;
}
