import { normalizeLocalSearchText } from "../../core/search-text/normalize";

/** Each word costs a pass over the index, and a pasted page would hold up every other read. */
const MAX_WORDS = 32;

/** Typed text as the index of Hebrew and Greek words knows it: plain words between single spaces. */
export function normalizeLookupText(text: string | null | undefined): string {
  return text ? normalizeLocalSearchText(text) : "";
}

/** Every word typed must begin a word of the entry. Null when nothing is left to search for. */
export function buildLexiconSearchMatchQuery(query: string | null | undefined): string | null {
  // Some symbols come apart into capitals, and a capital AND or NOT would be an operator.
  const typed = normalizeLookupText(query).toLowerCase().split(" ").filter(Boolean);
  const words = [...new Set(typed)].slice(0, MAX_WORDS);
  return words.length > 0 ? words.map(matchWord).join(" AND ") : null;
}

/** "Paul's" is filed as two words, "paul s", and many people type "pauls". */
function matchWord(word: string): string {
  const owner = /^(.{2,})s$/u.exec(word)?.[1];
  return owner ? `(${word}* OR "${owner} s")` : `${word}*`;
}
