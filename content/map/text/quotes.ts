import { startSentence } from "../../../src/core/map/movement-claims";
import type { Bible } from "../../pipeline/types";
import { clauseAround, cut, type Span, sentenceAround } from "./spans";
import { passageOf, textOf } from "./verses";

const LONGEST = 200;

/** "So they passed by Mysia and went down to Troas (Acts 16:8)." */
export function quoteWithCitation(bible: Bible, osis: string, name: Span): string {
  return `${startSentence(quoteAround(textOf(bible, osis), name))} (${passageOf([osis]).label}).`;
}

/** The sentence around a name, without its full stop. */
export function quoteAround(text: string, name: Span): string {
  const sentence = sentenceAround(text, name);
  // In a very long sentence the name must not be what is cut off.
  const start =
    name.end - sentence.start > LONGEST ? clauseAround(text, name).start : sentence.start;
  const words = dropLoneMarks(cut(text, { start, end: sentence.end })).replace(
    /[\s.,;:—]+([’”]*)$/u,
    "$1",
  );
  const shown =
    words.length > LONGEST
      ? `${words.slice(0, words.lastIndexOf(" ", LONGEST)).replace(/[,;:]$/u, "")}…`
      : words;
  const quote = dropLoneMarks(shown);
  return start > sentence.start ? `…${quote}` : quote;
}

/** The whole of it, though its last sentence may go on in the next. */
export function quoteVerse(text: string): string {
  return markOpenStart(dropLoneMarks(text).replace(/[,;:—]$/u, ""));
}

/** Its sentence may have begun in the verse before. */
export function markOpenStart(quote: string): string {
  return quote.replace(/^(?=\p{Ll})/u, "…");
}

/** A speech often begins or ends in another verse. */
export function dropLoneMarks(text: string): string {
  const count = (mark: RegExp) => text.match(mark)?.length ?? 0;
  const single = /(?<=[.,;!?”])’/gu;
  const paired = count(/“/gu) === count(/”/gu) && count(/‘/gu) === count(single);
  const unquoted = paired ? text : text.replace(single, "").replace(/[“”‘]/gu, "");
  return count(/\(/gu) === count(/\)/gu) ? unquoted : unquoted.replace(/[()]/gu, "");
}
