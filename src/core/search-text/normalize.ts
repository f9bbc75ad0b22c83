import { truncateText } from "../text";

/**
 * The form in which local search compares what was typed with what is stored: lower case, without
 * accents, words of letters and numbers separated by single spaces.
 */
export function normalizeLocalSearchText(text: string): string {
  return text
    .toLowerCase()
    .normalize("NFKD")
    .replace(/[\u0300-\u036f]+/g, "")
    .replace(/[^\p{L}\p{N}]+/gu, " ")
    .trim();
}

/** One line of at most `maxLength` units for summaries in lists and results. */
export function trimSearchText(text: string | null | undefined, maxLength = 180): string {
  return text ? truncateText(text, maxLength) : "";
}
