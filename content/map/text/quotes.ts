import { startSentence } from "../../../src/core/map/movement-claims";
import type { Bible } from "../../pipeline/types";
import { clauseAround, cut, type Span, sentenceAround } from "./spans";
import { passageOf, textOf } from "./verses";

const LONGEST = 200;

/** "So they passed by Mysia and went down to Troas (Acts 16:8).": the sentence around a name. */
export function quoteWithCitation(bible: Bible, osis: string, name: Span): string {
  const text = textOf(bible, osis);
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
  return `${start > sentence.start ? `…${dropLoneMarks(shown)}` : startSentence(dropLoneMarks(shown))} (${passageOf([osis]).label}).`;
}

/** A speech often begins or ends in another verse. */
export function dropLoneMarks(text: string): string {
  const count = (mark: RegExp) => text.match(mark)?.length ?? 0;
  const single = /(?<=[.,;!?”])’/gu;
  const paired = count(/“/gu) === count(/”/gu) && count(/‘/gu) === count(single);
  const unquoted = paired ? text : text.replace(single, "").replace(/[“”‘]/gu, "");
  return count(/\(/gu) === count(/\)/gu) ? unquoted : unquoted.replace(/[()]/gu, "");
}
