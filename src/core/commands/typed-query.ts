import { getBookMatch } from "../book-match";
import { type ChapterLocation, getChapterCount, isValidChapter } from "../books";
import { type ParsedReference, parseReference } from "../references";

/** What a typed command can mean. */
interface TypedQuery {
  readonly verse: ParsedReference | null;
  readonly chapter: ChapterLocation | null;
  readonly book: string | null;
  /** Reads like words to search for, not like a place in the Bible. */
  readonly isFreeForm: boolean;
}

/** The end of "John 3:36-4:2", which lies beyond the chapter that opens. */
const END_IN_OTHER_CHAPTER = /(?<=\d[:.]\d+)\s*[-–—]\s*\d+[:.]\d+$/;

export function readTypedQuery(query: string): TypedQuery {
  const verse = parseReference(query.replace(END_IN_OTHER_CHAPTER, "")) ?? parseVerseAlone(query);
  const chapter = verse ? null : parseChapter(query);
  const book = (chapter ?? verse)?.book ?? getBookMatch(query) ?? matchLeadingBook(query);
  const isFreeForm = !verse && !chapter && readsLikeText(query, book !== null);
  return { verse, chapter, book, isFreeForm };
}

/** "Jude 5": a book of one chapter is cited by its verses. */
function parseVerseAlone(query: string): ParsedReference | null {
  const [, bookText = "", digits, endDigits] =
    /^(.*?\S)\s+(\d+)(?:\s*[-–—]\s*(\d+))?$/s.exec(query) ?? [];
  const book = getBookMatch(bookText);
  if (book === null || getChapterCount(book) !== 1) return null;
  if (digits === "1" && endDigits === undefined) return null;
  return parseReference(`${book} 1:${digits}${endDigits === undefined ? "" : `-${endDigits}`}`);
}

/** Also "ps23". */
function parseChapter(query: string): ChapterLocation | null {
  const [, bookText, digits] = /^(.*\D)(\d+)$/s.exec(query) ?? [];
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
