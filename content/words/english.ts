import {
  isEnglishFunctionWord,
  LEXICON_HEAD_AUXILIARY_WORDS,
  LEXICON_HEAD_FUNCTION_WORDS,
} from "../../src/core/search-text/english-words";
import type { Span } from "./types";

export interface EnglishWord extends Span {
  readonly text: string;
  /** The word as compared with others: lower case, without possessive ending. */
  readonly plain: string;
}

// "12,000" is one word too.
const WORD = /[\p{L}\p{N}]+(?:(?:[’'‑-]|(?<=\d),(?=\d{3}))[\p{L}\p{N}]+)*/gu;

export function englishWords(text: string): EnglishWord[] {
  return Array.from(text.matchAll(WORD), (match) => ({
    start: match.index,
    end: match.index + match[0].length,
    text: match[0],
    plain: match[0].toLowerCase().replace(/[’']s?$/u, ""),
  }));
}

/** Carries no meaning of its own, or only helps a verb. */
export function isSmallWord({ text, plain }: EnglishWord): boolean {
  return (
    isEnglishFunctionWord(text) ||
    LEXICON_HEAD_FUNCTION_WORDS.has(plain) ||
    LEXICON_HEAD_AUXILIARY_WORDS.has(plain)
  );
}
