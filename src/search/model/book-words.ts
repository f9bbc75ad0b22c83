import { BOOK_ALIASES, getBookMatch } from "../../core/book-match";
import { BIBLE_BOOKS } from "../../core/books";
import { readTypedPlace, type TypedPlace } from "../../core/commands/typed-place";
import { levenshteinDistance } from "../../core/search-text/edit-distance";
import type { KnownWords } from "./known-words";
import { getNormalizedWordTokens } from "./tokens";

export interface LeadingBook {
  readonly book: string;
  readonly remainder: string;
}

const LONGEST_NAME_IN_WORDS = 3;
/** "First Corinthians chapter thirteen verses four to seven" */
const LONGEST_PLACE_IN_WORDS = 10;
const SHORTEST_MISSPELLING = 4;
const SHORTEST_STEM = 7;

const BOOKS = BIBLE_BOOKS.map((book) => ({
  book,
  reduced: normalizeBookLookup(book),
  wordCount: book.split(" ").length,
}));

/**
 * The book that a query begins with. "hope" is two slips from Hosea, "son" begins a book's name, and
 * "ruach" is both a Hebrew word and nearly Ruth: known words are not taken for a book.
 */
export function findLeadingBookMatch(text: string, known?: KnownWords): LeadingBook | null {
  const words = text.trim().split(/\s+/);
  for (let count = Math.min(LONGEST_NAME_IN_WORDS, words.length); count > 0; count -= 1) {
    const candidate = words.slice(0, count).join(" ");
    // Or "1 john 4" would pass for a misspelt "1 John".
    const book = /^[1-3]?\D*$/.test(candidate) ? getFuzzyBookMatch(candidate) : null;
    if (book === null) continue;
    const remainder = words.slice(count).join(" ");
    const isMeant = namesBookPlainly(candidate, book) || /^\d/.test(remainder);
    const isWord = getBookMatch(candidate) === null ? known?.isKnown : known?.isInVerses;
    const [first = ""] = getNormalizedWordTokens(words[0] ?? "");
    if (isMeant || !isWord?.(first)) return { book, remainder };
  }
  return null;
}

/** "Shepherd psalm" as "Psalms shepherd"; null where the query does not end with a book's name. */
export function putBookFirst(text: string): string | null {
  const [, words, name = ""] = /^(.*[a-z])\s+((?:[1-3]\s*)?[a-z]+)$/i.exec(text.trim()) ?? [];
  const book = getBookMatch(name);
  return book !== null && namesBookPlainly(name, book) ? `${book} ${words}` : null;
}

/** "Read me Psalm 91" and "faith Hebrews 11" end with a place. "All are one" does not. */
export function findPlaceBehindWords(
  text: string,
): { readonly place: TypedPlace; readonly words: string } | null {
  const parts = text.trim().split(/\s+/);
  for (let at = Math.max(1, parts.length - LONGEST_PLACE_IN_WORDS); at < parts.length; at += 1) {
    const [first = "", second = ""] = parts.slice(at);
    const name = /^(?:[1-3]|first|second|third)$/i.test(first) ? second : first;
    const place = name.length > 2 ? readTypedPlace(parts.slice(at).join(" ")) : null;
    if (place) return { place, words: parts.slice(0, at).join(" ") };
  }
  return null;
}

/** What "Corinthians 13" can mean: the same place in each of the books of that name. */
export function listNumberedPlaces(text: string): TypedPlace[] {
  const [, name = ""] = /^([a-z]{3,})\.?\s+\S*\d/i.exec(text) ?? [];
  if (name === "" || readTypedPlace(text)) return [];
  return ["1", "2", "3"].flatMap((digit) => {
    // A slip in a short word would make a book of any.
    const isMeant = getBookMatch(`${digit} ${name}`) !== null || name.length >= SHORTEST_STEM;
    const leading = isMeant ? findLeadingBookMatch(`${digit} ${text}`) : null;
    return (leading && readTypedPlace(`${leading.book} ${leading.remainder}`)) ?? [];
  });
}

/** Also forgives two or three slips after the first two letters. */
export function getFuzzyBookMatch(text: string): string | null {
  const named = getBookMatch(text);
  const typed = normalizeBookLookup(text);
  if (named !== null || typed.length < SHORTEST_MISSPELLING) return named;
  const wordCount = text.split(" ").length;
  let best: { book: string | null; distance: number } = {
    book: null,
    distance: (typed.length <= 6 ? 2 : 3) + 1,
  };
  for (const entry of BOOKS) {
    // A further word is no slip: "galatians law" searches for the law.
    if (wordCount > entry.wordCount || !entry.reduced.startsWith(typed.slice(0, 2))) continue;
    if (Math.abs(entry.reduced.length - typed.length) >= best.distance) continue;
    const distance = levenshteinDistance(typed, entry.reduced);
    if (distance < best.distance) best = { book: entry.book, distance };
  }
  return best.book;
}

function namesBookPlainly(candidate: string, book: string): boolean {
  const typed = normalizeBookLookup(candidate);
  return /^\d/.test(typed) || typed === normalizeBookLookup(book) || BOOK_ALIASES.has(typed);
}

function normalizeBookLookup(text: string): string {
  return text.toLowerCase().replace(/[^a-z0-9]/g, "");
}
