import { type ChapterLocation, isValidChapter } from "../../core/books";
import { openChapter, openVerse, type ScriptureAction } from "../../core/commands/actions";
import type { ScriptureCommandResult } from "../../core/commands/scripture-command";
import { readTypedQuery } from "../../core/commands/typed-query";
import { verseExistsSync } from "../../repositories/verse-search/verse-rows";
import { findLeadingBookMatch, type LeadingBook } from "./book-words";

/** "current" is the book being read. A book that the query names wins over both. */
export type SearchScopeChoice = "current" | "all";

export interface ScriptureSearchPlan {
  /** With the book's proper name in place of what was typed for it. */
  readonly normalizedQuery: string;
  readonly searchText: string;
  readonly explicitBook: string | null;
  /** The named book is followed by more. */
  readonly hasRemainder: boolean;
  readonly effectiveScopeBook: string | null;
  readonly effectiveScopeChapter: number | null;
  /** It names a place, and no text is searched. */
  readonly navigationOnly: boolean;
  readonly relativeResults: readonly ScriptureCommandResult[];
}

const NUMBERS_ONLY = /^\d+(?::\d+(?:\s*[-–]\s*\d+)?)?$/;

export function buildSearchPlan(
  text: string,
  scope: SearchScopeChoice,
  reading: ChapterLocation,
  isScriptureWord?: (word: string) => boolean,
): ScriptureSearchPlan {
  return planSearch(text, scope, reading, findLeadingBookMatch(text, isScriptureWord));
}

/** With null for the book, every word of the query is a word to search for. */
export function planSearch(
  text: string,
  scope: SearchScopeChoice,
  reading: ChapterLocation,
  leading: LeadingBook | null,
): ScriptureSearchPlan {
  const query = text.trim();
  const remainder = leading?.remainder ?? query;
  const isBookAlone = leading !== null && remainder === "";
  const normalizedQuery = leading ? `${leading.book} ${remainder}`.trimEnd() : query;
  const effectiveScopeBook = leading?.book ?? (scope === "current" ? reading.book : null);
  const filter = consumeLeadingChapterFilter(remainder, effectiveScopeBook);
  const relative = isBookAlone
    ? { score: 128, action: openChapter(leading.book, 1) }
    : findRelativePassage(query, reading);
  const { verse, chapter } = readTypedQuery(normalizedQuery);
  const namesPlace =
    Boolean(relative ?? verse ?? chapter) || (leading !== null && NUMBERS_ONLY.test(remainder));
  return {
    normalizedQuery,
    searchText: filter?.searchText ?? (remainder || query),
    explicitBook: leading?.book ?? null,
    hasRemainder: leading !== null && !isBookAlone,
    effectiveScopeBook,
    effectiveScopeChapter: filter?.chapter ?? null,
    navigationOnly: query === "" || (!isBookAlone && namesPlace),
    relativeResults: relative ? [{ ...relative.action, score: relative.score, query }] : [],
  };
}

/** "4:7", "v 5" and "16" mean places in the book being read. */
function findRelativePassage(
  query: string,
  { book, chapter: current }: ChapterLocation,
): { readonly score: number; readonly action: ScriptureAction } | null {
  const range = /^(\d+):(\d+)(?:\s*[-–]\s*(\d+))?$/.exec(query);
  if (range && isValidChapter(book, Number(range[1]))) {
    const end = range[3] === undefined ? null : Number(range[3]);
    return { score: 132, action: openVerses(book, Number(range[1]), Number(range[2]), end) };
  }
  const verse = Number(/^v(?:erse)?\s*(\d+)$/i.exec(query)?.[1]);
  if (verse > 0 && verseExistsSync(book, current, verse)) {
    return { score: 134, action: openVerses(book, current, verse, null) };
  }
  const chapter = Number(/^(?:chapter\s+)?(\d+)$/i.exec(query)?.[1]);
  return isValidChapter(book, chapter) ? { score: 126, action: openChapter(book, chapter) } : null;
}

function openVerses(book: string, chapter: number, verse: number, endVerse: number | null) {
  const fullRef = `${book} ${chapter}:${verse}${endVerse === null ? "" : `-${endVerse}`}`;
  return openVerse({ book, chapter, verse, ...(endVerse !== null && { endVerse }), fullRef });
}

/** "8 love" searches one chapter, where a book is known. */
function consumeLeadingChapterFilter(text: string, scopeBook: string | null) {
  const [, digits, searchText] = /^(\d+)\s+(\S.*)$/s.exec(text) ?? [];
  const chapter = Number(digits);
  const holds = searchText && scopeBook !== null && isValidChapter(scopeBook, chapter);
  return holds ? { chapter, searchText } : null;
}
