import { type ChapterLocation, isValidChapter } from "../../core/books";
import { openPlace, type ScriptureAction } from "../../core/commands/actions";
import type { ScriptureCommandResult } from "../../core/commands/scripture-command";
import { readTypedPlace, type TypedPlace } from "../../core/commands/typed-place";
import { readTypedQuery } from "../../core/commands/typed-query";
import { normalizeLocalSearchText } from "../../core/search-text/normalize";
import { verseExistsSync } from "../../repositories/verse-search/verse-rows";
import {
  findLeadingBookMatch,
  findPlaceBehindWords,
  getFuzzyBookMatch,
  type LeadingBook,
  listNumberedPlaces,
} from "./book-words";
import type { KnownWords } from "./known-words";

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
  /** Opens the book that a word comes near to which is searched as a word. */
  readonly misspeltBook: ScriptureCommandResult | null;
}

const NUMBERS_ONLY = /^\d+(?::\d+(?:\s*[-–]\s*\d+)?)?$/;

export function buildSearchPlan(
  text: string,
  scope: SearchScopeChoice,
  reading: ChapterLocation,
  known?: KnownWords,
): ScriptureSearchPlan {
  const plan = planSearch(text, scope, reading, findLeadingBookMatch(text, known));
  const word = normalizeLocalSearchText(text);
  const isOfLexicon = known?.isKnown(word) && !known.isInVerses(word);
  const book = plan.explicitBook === null && isOfLexicon ? getFuzzyBookMatch(word) : null;
  return book === null
    ? plan
    : { ...plan, misspeltBook: { ...openBook(book), score: 0, query: word } };
}

/** The place that the query ends with is offered, and the words before it are looked for there. */
export function planPlaceBehindWords(
  text: string,
  scope: SearchScopeChoice,
  reading: ChapterLocation,
): ScriptureSearchPlan | null {
  const found = findPlaceBehindWords(text);
  if (found === null) return null;
  const { place, words } = found;
  const leading = { book: place.book, remainder: `${place.chapter} ${words}` };
  return {
    ...planSearch(text, scope, reading, leading),
    navigationOnly: place.ranges.length > 0,
    relativeResults: [{ ...openPlace(place), score: 124, query: text }],
  };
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
  const normalizedQuery = leading
    ? (partNumbers(leading) ?? `${leading.book} ${remainder}`.trimEnd())
    : query;
  const effectiveScopeBook = leading?.book ?? (scope === "current" ? reading.book : null);
  const filter = consumeLeadingChapterFilter(remainder, effectiveScopeBook);
  const relative = isBookAlone
    ? { score: 128, action: openBook(leading.book) }
    : findRelativePassage(query, reading);
  const { place } = readTypedQuery(normalizedQuery);
  const numbered = relative || leading ? [] : listNumberedPlaces(query).filter(hasVerses);
  const passages = relative
    ? [relative]
    : numbered.map((one, at) => ({ score: 124 - at, action: openPlace(one) }));
  const namesPlace =
    Boolean(passages[0] ?? place) || (leading !== null && NUMBERS_ONLY.test(remainder));
  return {
    normalizedQuery,
    searchText: filter?.searchText ?? (remainder || query),
    explicitBook: leading?.book ?? null,
    hasRemainder: leading !== null && !isBookAlone,
    effectiveScopeBook,
    effectiveScopeChapter: filter?.chapter ?? null,
    navigationOnly: query === "" || (!isBookAlone && namesPlace),
    relativeResults: passages.map(({ action, score }) => ({ ...action, score, query })),
    misspeltBook: null,
  };
}

function hasVerses({ book, chapter, ranges: [first] }: TypedPlace): boolean {
  return !first || verseExistsSync(book, chapter, first.start);
}

function openBook(book: string): ScriptureAction {
  return openPlace({ book, chapter: 1, ranges: [] });
}

/** "4:7", "v 5", "16" and "chapter 3 verse 16" mean places in the book being read. */
function findRelativePassage(
  query: string,
  { book, chapter: current }: ChapterLocation,
): { readonly score: number; readonly action: ScriptureAction } | null {
  const isInChapter = /^v/i.test(query);
  // "Seven" is a word to search for.
  if (!isInChapter && !/^(?:\d|ch)/i.test(query)) return null;
  const place = readTypedPlace(`${book} ${isInChapter ? current : ""} ${query}`);
  if (!place) return null;
  const action = openPlace(place);
  const [first] = place.ranges;
  if (!first) return { score: 126, action };
  if (!isInChapter) return { score: 132, action };
  return verseExistsSync(book, current, first.start) ? { score: 134, action } : null;
}

/** "John 316" is what phones write for "John three sixteen". */
function partNumbers({ book, remainder }: LeadingBook): string | null {
  if (!/^\d{3,4}$/.test(remainder) || isValidChapter(book, Number(remainder))) return null;
  for (const cut of [1, 2, 3]) {
    const [chapter, verse] = [Number(remainder.slice(0, cut)), Number(remainder.slice(cut))];
    if (verseExistsSync(book, chapter, verse)) return `${book} ${chapter}:${verse}`;
  }
  return null;
}

/** "8 love" searches one chapter, where a book is known. */
function consumeLeadingChapterFilter(text: string, scopeBook: string | null) {
  const [, digits, searchText] = /^(\d+)\s+(\S.*)$/s.exec(text) ?? [];
  const chapter = Number(digits);
  const holds = searchText && scopeBook !== null && isValidChapter(scopeBook, chapter);
  return holds ? { chapter, searchText } : null;
}
