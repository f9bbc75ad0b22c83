import type { BibleVerseRun } from "../../contracts/scripture-chapter";
import { type BibleVerseWordClass, CONTENT_WORD_CLASS_CODES } from "../../contracts/word-classes";
import { isEnglishFunctionWord } from "../search-text/english-words";
import type { UnderlineDensity } from "./underline-density";

interface UnderlineCandidate {
  readonly text: string;
  /** Word class; a word without one is judged by itself. */
  readonly c?: BibleVerseWordClass;
}

export function shouldUnderlineLexiconRun(
  run: UnderlineCandidate,
  density: UnderlineDensity,
): boolean {
  if (density === "all") return true;
  if (run.c && !CONTENT_WORD_CLASS_CODES.has(run.c)) return false;
  return !isEnglishFunctionWord(run.text);
}

export function isUnderlinedRun(run: BibleVerseRun, density: UnderlineDensity): boolean {
  return run.kind === "lexicon" && shouldUnderlineLexiconRun(run, density);
}
