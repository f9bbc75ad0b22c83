import { CONTENT_WORD_CLASS_CODES } from "../../src/contracts/word-classes";
import { MOVED_WORDS } from "../authored/moved-words";
import type { Bible, BibleVerse } from "../pipeline/types";
import type { WordGroup } from "../readers/berean-words";
import type { StrongsEntry } from "../readers/strongs";
import { learnAffinity } from "./affinity";
import { wordClassOf } from "./grammar";
import { linkWordGroups, UNTRANSLATED } from "./group-links";
import { linkByMeaning } from "./meaning-links";
import { moveLinks } from "./moved-words";
import { withSmallWords } from "./small-words";
import type { OriginalText, OriginalWord, WordLink } from "./types";

/** Greek words that carry no meaning of their own. Where a text comes without grammar, nothing else tells. */
const FUNCTION_NUMBERS: ReadonlySet<string> = new Set(
  "G3588 G846 G3778 G3739 G1473 G4771 G1510 G5100 G3756 G3780 G1722 G1519 G3748 G1537 G1223 G2596 G1909 G575 G3326 G5259 G3844 G235 G1438 G3762 G3361 G2532 G1161 G1063 G3754 G2443 G3767 G5613 G686 G1487 G4314 G4012 G2228 G3303 G5037 G302 G1437 G3779 G2531 G3761 G3366 G3777 G3383 G2193 G5228 G4862 G4253 G1799 G1565".split(
    " ",
  ),
);

/** Links by the numbers of the word groups, and by meaning in the verses that have none. */
export function linkBible(
  bible: Bible,
  original: OriginalText,
  groups: ReadonlyMap<string, readonly WordGroup[]>,
  strongs: ReadonlyMap<string, StrongsEntry>,
): (verse: BibleVerse) => readonly WordLink[] {
  const affinity = learnAffinity(groups.values());
  const byNumber = new Map<string, readonly WordLink[]>();
  const renderings = new Map<string, Set<string>>();
  for (const verse of bible.verses.values()) {
    const verseGroups = groups.get(verse.osis);
    if (verseGroups === undefined) continue;
    const links = linkWordGroups(verse.text, verseGroups, affinity, MOVED_WORDS.get(verse.osis));
    byNumber.set(verse.osis, links);
    for (const { lexiconId, spans } of links) {
      const words = renderings.get(lexiconId) ?? new Set<string>();
      renderings.set(lexiconId, words);
      for (const { start, end } of spans) words.add(verse.text.slice(start, end));
    }
  }
  if (byNumber.size === bible.verses.size) return ({ osis }) => byNumber.get(osis) ?? [];
  // The renderings already say most of what whole books can teach.
  const verses = bible.books
    .map((book) => book.chapters.flatMap((chapter) => chapter.verses))
    .filter((ofBook) => ofBook.some(({ osis }) => !byNumber.has(osis)))
    .flat();
  const byMeaning = linkVersesByMeaning(verses, original, strongs, renderings);
  return ({ osis, text }) =>
    byNumber.get(osis) ??
    moveLinks(text, byMeaning.get(osis) ?? [], (groups.size > 0 && MOVED_WORDS.get(osis)) || []);
}

const NO_RENDERINGS: ReadonlyMap<string, Iterable<string>> = new Map();

/**
 * Needs many verses at once: what words mean is learned from all of them together. `renderings` are
 * English words that are known to stand for a number.
 */
export function linkVersesByMeaning(
  verses: readonly BibleVerse[],
  original: OriginalText,
  strongs: ReadonlyMap<string, StrongsEntry>,
  renderings = NO_RENDERINGS,
): ReadonlyMap<string, readonly WordLink[]> {
  const places = verses.map((verse) =>
    (original.get(verse.osis) ?? []).flatMap((word, place) =>
      UNTRANSLATED.has(word.lexiconId) ? [] : { word, place },
    ),
  );
  // Of a text with numbers only a few psalms come here, and our tables know their phrases.
  const isKnown = renderings.size > 0;
  const links = linkByMeaning(
    verses.map((verse, index) => ({
      text: titleOf(verse) + verse.text,
      words: (places[index] ?? []).map(({ word }) => ({
        lexiconId: word.lexiconId,
        isContent: isContentWord(word),
      })),
    })),
    new Map(
      Array.from(strongs.values(), (entry) => [
        entry.id,
        [glossOf(entry), ...(renderings.get(entry.id) ?? [])].join(" "),
      ]),
    ),
    isKnown ? Number.POSITIVE_INFINITY : undefined,
  );
  return new Map(
    verses.map((verse, index) => {
      const title = titleOf(verse).length;
      const ofVerse = withSmallWords(titleOf(verse) + verse.text, links[index] ?? [], isKnown);
      return [
        verse.osis,
        ofVerse.map((link) => ({
          ...link,
          spans: link.spans
            .filter((span) => span.start >= title && (link.spans[0]?.start ?? 0) >= title)
            .map(({ start, end }) => ({ start: start - title, end: end - title })),
          source: places[index]?.[link.source ?? -1]?.place ?? null,
        })),
      ];
    }),
  );
}

/** In Hebrew a psalm's title is part of its first verse: its words need their own English. */
function titleOf({ superscription }: BibleVerse): string {
  return superscription === null ? "" : `${superscription} `;
}

function isContentWord(word: OriginalWord): boolean {
  const wordClass = wordClassOf(word);
  return wordClass === null
    ? !FUNCTION_NUMBERS.has(word.lexiconId)
    : CONTENT_WORD_CLASS_CODES.has(wordClass);
}

/** Without the endings in brackets ("fore-) father(-less)") and the signs of the printed book. */
function glossOf({ renderings, definition }: StrongsEntry): string {
  return `${renderings.replace(/\(-[^)]*\)|\[[^\]]*\]/gu, " ")} ${definition}`;
}
