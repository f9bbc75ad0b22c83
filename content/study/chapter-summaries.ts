import type { BookOverviewSourceAttribution } from "../../src/contracts/book-overview";
import type { ChapterStudySection } from "../../src/contracts/chapter-study";
import { STUDY_NOTES } from "../commentary/comments";
import type { StudyNote } from "../readers/study-notes";
import { blocksToText } from "../texts/blocks";
import { joinOpening, type OpeningLength, openingOf, splitSentences } from "../texts/opening";

export interface ChapterSummary {
  readonly text: string;
  readonly source: BookOverviewSourceAttribution;
}

export const NOTES_SOURCE = { source: "Tyndale Open Study Notes", resourceCode: STUDY_NOTES };

const OF_CHAPTER = { enough: 170, most: 420 };
const OF_OUTLINE = { enough: 300, most: 520 };
const OF_SECTION = { enough: 110, most: 300 };

/**
 * From a note on half of the chapter or more, else from the commentary's introduction. A note on
 * only one of several sections tells nothing of the others, so it comes last.
 */
export function summarizeChapter(
  notes: readonly StudyNote[],
  sections: readonly ChapterStudySection[],
  introduction: string,
): ChapterSummary | null {
  const lastVerse = sections.at(-1)?.endVerse ?? 1;
  const secondSection = sections[1]?.startVerse ?? 0;
  const long = notes
    .filter((note) => isWithinChapter(note) && lengthOf(note) * 2 >= lastVerse)
    .sort((a, b) => lengthOf(b) - lengthOf(a));
  const whole = long.filter(
    ({ passage }) => passage.verseStart <= 2 && passage.verseEnd > secondSection,
  );
  const [summary = null] = [
    { text: openFirst(whole, OF_CHAPTER), source: NOTES_SOURCE },
    { text: joinOpening(readIntroduction(introduction), OF_OUTLINE), source: { source: "mhc" } },
    { text: openFirst(long, OF_CHAPTER), source: NOTES_SOURCE },
  ].filter(({ text }) => text !== "");
  return summary;
}

/**
 * From the passage note that starts with the section and ends nearest to its end. Editions set
 * their headings differently, so one that is off by a verse or two and spans most of the section serves too.
 */
export function summarizeSection(
  notes: readonly StudyNote[],
  startVerse: number,
  endVerse: number,
): string | null {
  const distance = ({ passage }: StudyNote) =>
    Math.abs(passage.verseStart - startVerse) + Math.abs(passage.verseEnd - endVerse);
  const fits = (note: StudyNote) => {
    const { verseStart, verseEnd } = note.passage;
    const shared = Math.min(verseEnd, endVerse) - Math.max(verseStart, startVerse) + 1;
    const isNear = Math.abs(verseStart - startVerse) <= 2 && verseEnd <= endVerse + 2;
    return verseStart === startVerse || (isNear && shared * 2 > endVerse - startVerse);
  };
  const candidates = notes
    .filter((note) => isWithinChapter(note) && lengthOf(note) > 1 && fits(note))
    .sort((a, b) => distance(a) - distance(b));
  return openFirst(candidates, OF_SECTION) || null;
}

function isWithinChapter({ passage }: StudyNote): boolean {
  return passage.chapterStart === passage.chapterEnd;
}

function lengthOf({ passage }: StudyNote): number {
  return passage.verseEnd - passage.verseStart + 1;
}

/** A pointer to another text, or a remark on a quoted phrase: "a Pharisee: …". */
const NO_SUMMARY = /^(?:See|Cp\.|Compare|For)\b.*\d|^(?:\p{Ll}|[^.,:“]{1,50}: )/u;
/** A short line with a verse in it only points there: "Num 21:10–20 covers the same time." */
const ONLY_POINTS = /^(?=.{0,60}$).*\d:\d/u;

/** The opening of the first note that reads as a summary, or nothing. */
function openFirst(notes: readonly StudyNote[], length: OpeningLength): string {
  const openings = notes.map(({ blocks }) => {
    // A colon at the end announces a list, which then is the summary.
    const isList = blocks[0]?.html.endsWith(":");
    return openingOf(blocksToText(isList ? blocks : blocks.slice(0, 1)), length);
  });
  return openings.find((opening) => !NO_SUMMARY.test(opening) && !ONLY_POINTS.test(opening)) ?? "";
}

const REFERENCE = String.raw`(?:[1-3] )?(?:Song of )?[A-Z][a-z]+ \d+:\d+(?:-[\d:]+)?`;
const REFERENCES = new RegExp(`,? ${REFERENCE}(?:(?:,|;| and) ${REFERENCE})*(?=[.;:,])`, "gu");
const OUTLINE_MARKER = /([,.:;]| and) (?:[IVX]+\.|\d+\.|\(\d+\.\)) (\p{L}+)/gu;
/** From the first "1." under a part up to the next part. */
const SUBDIVISIONS =
  /(\bI[IVX]*\. (?:(?!\b[IVX]+\. ).)*?\.) (?:(?![IVX]+\. )[^.])*?\b1\. .*?(?= [IVX]+\. |$)/gu;
/** Written with a capital only because a number stood before them. */
const COMMON_WORD =
  /^(?:An?|The|Th\w+|His|He|Her|How|Wh\w+|Concerning|Of|In|To|By|With|For|From|As|It|Its|We|Some|\w+ing)$/u;
const OF_THIS_CHAPTER = /\bthis (?:chapter|psalm)\b|\bhere\b/iu;
const OF_ANOTHER = /\b(?:foregoing|former|previous|preceding|last) (?:\w+ )?(?:chapter|psalm)/iu;

/** He sets out from the chapter before and then numbers the parts: this keeps the parts, as prose. */
function readIntroduction(introduction: string): string[] {
  const prose = introduction
    .replace(/(:\d+(?:-\d+)?) (?=[A-Z][a-z]+ [a-z])/gu, "$1. ")
    .replace(REFERENCES, "")
    .replace(/ See\.(?=\s)/gu, "")
    .replace(/[\s—]+(?=I\. )|\s+/gu, " ")
    .replace(/\b(and)\.(?= [IVX]+\.)/gu, "$1")
    .replace(SUBDIVISIONS, "$1")
    .replace(OUTLINE_MARKER, (_, before: string, word: string) =>
      before !== "." && COMMON_WORD.test(word)
        ? `${before} ${word.toLowerCase()}`
        : `${before} ${word}`,
    )
    .replace(/\b(have|[Hh]ere is|Observe),(?= )/gu, "$1");
  const sentences = splitSentences(prose);
  const own = sentences.findIndex((each) => OF_THIS_CHAPTER.test(each) && !OF_ANOTHER.test(each));
  const leansOnLast = /^(?:But|And|For|Yet)\b/u.test(sentences[own] ?? "");
  return sentences.slice(Math.max(leansOnLast ? own - 1 : own, 0));
}
