import type { BibleVerseWordClass } from "../../src/contracts/word-classes";
import {
  createLexiconHeadPriors,
  type LexiconHeadPriors,
  observeLexiconHeadPrior,
  resolveLexiconOccurrenceHead,
} from "../../src/core/lexicon/head-words";
import type { Bible, BibleVerse } from "../pipeline/types";
import { wordClassOf } from "./grammar";
import type { OriginalText, OriginalWord, WordLink } from "./types";

/** How surely an original word stands behind its English one, in the numbers of the study pack. */
export type JoinConfidence = 0 | 1 | 2;
const EXACT = 0;
const BY_ORDER = 1;
const PARTIAL = 2;

/** A linked word. Its place in the verse's list is its occurrence index in every table. */
export interface LinkedWord extends WordLink {
  /** The English word that stands for it in glosses and lists. */
  readonly surface: string;
  readonly wordClass: BibleVerseWordClass | null;
}

interface PlacedWord {
  /** Filed under the number of its English word where the two sources number it differently. */
  readonly word: OriginalWord;
  /** Place of its English word among the verse's linked words. */
  readonly occurrence: number | null;
  readonly confidence: JoinConfidence;
}

export interface VerseWords {
  readonly linked: readonly LinkedWord[];
  readonly originals: readonly PlacedWord[];
}

/** The linked words of every verse in reading order, joined to the original words behind them. */
export function buildVerseWords(
  bible: Bible,
  original: OriginalText,
  linksOf: (verse: BibleVerse) => readonly WordLink[],
): ReadonlyMap<string, VerseWords> {
  const priors = createLexiconHeadPriors();
  const wordClasses = commonWordClasses(original);
  const links = new Map<string, readonly WordLink[]>();
  for (const verse of bible.verses.values()) {
    const sorted = linksOf(verse)
      .filter((link) => !isStray(textsOf(verse, link), wordClasses.get(link.lexiconId)))
      .sort((a, b) => startOf(a) - startOf(b));
    links.set(verse.osis, sorted);
    for (const link of sorted)
      observeLexiconHeadPrior(priors, link.lexiconId, textsOf(verse, link));
  }
  return new Map(
    Array.from(bible.verses.values(), (verse) => {
      const verseLinks = links.get(verse.osis) ?? [];
      const linked = verseLinks.map((link) => ({
        lexiconId: link.lexiconId,
        spans: link.spans,
        phrase: link.phrase,
        source: link.source,
        surface: surfaceOf(verse, link, priors),
        wordClass: wordClasses.get(link.lexiconId) ?? null,
      }));
      const originals = joinOriginals(verseLinks, original.get(verse.osis) ?? []);
      return [verse.osis, { linked, originals }];
    }),
  );
}

const PRONOUNS = new Set(
  "i me my we us our you your he him his she her it its they them their".split(" "),
);

/** "You" alone is no English for "not" or "to have": the word that is stands elsewhere. */
function isStray(texts: readonly string[], wordClass: BibleVerseWordClass | undefined): boolean {
  return (
    "vcdx".includes(wordClass ?? "-") && texts.every((text) => PRONOUNS.has(text.toLowerCase()))
  );
}

/** A rendering without a head word is quoted with what stands inside it: "one and only". */
function surfaceOf(verse: BibleVerse, link: WordLink, priors: LexiconHeadPriors): string {
  const texts = textsOf(verse, link);
  const head = resolveLexiconOccurrenceHead(link.lexiconId, texts, priors);
  const phrase = verse.text.slice(startOf(link), link.spans.at(-1)?.end ?? 0);
  const isQuotable = texts.length > 1 && head === texts.join(" ") && !/[^\p{L}\s’-]/u.test(phrase);
  return isQuotable && phrase.length <= head.length + MOST_BETWEEN ? phrase : head;
}

/** Letters between the words of a rendering that still reads as one. */
const MOST_BETWEEN = 12;

function joinOriginals(
  links: readonly WordLink[],
  words: readonly OriginalWord[],
): readonly PlacedWord[] {
  const joins = new Map<number, { occurrence: number; confidence: JoinConfidence }>();
  const places = new Map<string, number[]>();
  words.forEach(({ lexiconId }, place) => {
    places.set(lexiconId, [...(places.get(lexiconId) ?? []), place]);
  });
  const numbered = new Map<string, number>();
  for (const { lexiconId } of links) numbered.set(lexiconId, (numbered.get(lexiconId) ?? 0) + 1);

  const open: number[] = [];
  links.forEach(({ lexiconId, source }, occurrence) => {
    const candidates = places.get(lexiconId) ?? [];
    const isExact = candidates.length === numbered.get(lexiconId);
    const place =
      source !== null && !joins.has(source)
        ? source
        : candidates.find((candidate) => !joins.has(candidate));
    if (place === undefined) open.push(occurrence);
    else
      joins.set(place, { occurrence, confidence: isExact && source === null ? EXACT : BY_ORDER });
  });

  // One English and one original word left over belong together, though their numbers differ.
  const isUnjoined = (word: OriginalWord, place: number) =>
    !joins.has(place) && "nvam".includes(wordClassOf(word) ?? "-");
  const left = words.flatMap((word, place) => (isUnjoined(word, place) ? place : []));
  const [place, ...otherPlaces] = left;
  // Where the verse has its number, the word only repeats a name: "God works … those who love Him".
  const [occurrence, ...otherWords] = open.filter((it) => !places.has(links[it]?.lexiconId ?? ""));
  if (
    place !== undefined &&
    occurrence !== undefined &&
    otherPlaces.length + otherWords.length === 0
  ) {
    joins.set(place, { occurrence, confidence: PARTIAL });
  }

  return words.map((word, index) => {
    const join = joins.get(index);
    if (join === undefined) return { word, occurrence: null, confidence: PARTIAL };
    const lexiconId = links[join.occurrence]?.lexiconId ?? word.lexiconId;
    return {
      word: lexiconId === word.lexiconId ? word : { ...word, lexiconId, homonym: "" },
      occurrence: join.occurrence,
      confidence: join.confidence,
    };
  });
}

function startOf(link: WordLink): number {
  return link.spans[0]?.start ?? 0;
}

function textsOf(verse: BibleVerse, link: WordLink): string[] {
  return link.spans.map(({ start, end }) => verse.text.slice(start, end));
}

/** A word's class is that of most of its occurrences: a participle stays a verb. */
function commonWordClasses(original: OriginalText): Map<string, BibleVerseWordClass> {
  const counts = new Map<string, Map<BibleVerseWordClass, number>>();
  for (const words of original.values()) {
    for (const word of words) {
      const wordClass = wordClassOf(word);
      if (wordClass === null) continue;
      const ofWord = counts.get(word.lexiconId) ?? new Map<BibleVerseWordClass, number>();
      ofWord.set(wordClass, (ofWord.get(wordClass) ?? 0) + 1);
      counts.set(word.lexiconId, ofWord);
    }
  }
  return new Map(
    [...counts].flatMap(([lexiconId, ofWord]) => {
      const [common] = [...ofWord].sort((a, b) => b[1] - a[1])[0] ?? [];
      return common === undefined ? [] : [[lexiconId, common] as const];
    }),
  );
}
