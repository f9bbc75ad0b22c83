import type { Span } from "./types";

export interface EnglishWord extends Span {
  readonly text: string;
  /** The word as compared with others: lower case, without possessive ending. */
  readonly plain: string;
}

const WORD = /[\p{L}\p{N}]+(?:[’'‑-][\p{L}\p{N}]+)*/gu;

export function englishWords(text: string): EnglishWord[] {
  return Array.from(text.matchAll(WORD), (match) => ({
    start: match.index,
    end: match.index + match[0].length,
    text: match[0],
    plain: match[0].toLowerCase().replace(/[’']s?$/u, ""),
  }));
}
