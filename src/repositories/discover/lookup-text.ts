import { normalizeLocalSearchText } from "../../core/search-text/normalize";

/** Typed text as the index of Hebrew and Greek words knows it: plain words between single spaces. */
export function normalizeLookupText(text: string | null | undefined): string {
  return text ? normalizeLocalSearchText(text) : "";
}

/** Every word typed must begin a word of the entry. Null when nothing is left to search for. */
export function buildLexiconSearchMatchQuery(query: string | null | undefined): string | null {
  // Some symbols come apart into capitals, and a capital AND or NOT would be an operator.
  const words = normalizeLookupText(query).toLowerCase().split(" ").filter(Boolean);
  return words.length > 0 ? words.map((word) => `${word}*`).join(" AND ") : null;
}
