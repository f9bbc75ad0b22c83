import { CONTENT_WORD_CLASS_CODES } from "../../src/contracts/word-classes";
import { isEnglishFunctionWord } from "../../src/core/search-text/english-words";
import { chapterOf } from "../tables/rows";
import type { VerseWords } from "../words/verse-words";
import type { FoundReference } from "./found";

const SOURCE = "Shared rare words";

// Found by reading the results: lower bars let in verses that have only a saddled donkey in common.
/** Two words that stand together in more verses than this are a common saying. */
const MOST_VERSES = 12;
const LEAST_WEIGHT = 10;
/** Taken off each word: three words that stand everywhere are no phrase. */
const COMMONNESS = 2.5;
/** Share of two verses' weight that lies in the phrases they share. */
const LEAST_LIKENESS = 0.36;
const MOST_LINKS = 3;

interface Word {
  /** Number and homonym's letter. */
  readonly id: string;
  /** The English word that stands for it. */
  readonly surface: string;
}

/**
 * Verses of different chapters that have rare Hebrew or Greek words in common which stand close
 * together in both: "formless and void".
 */
export function* sharedPhraseReferences(
  words: ReadonlyMap<string, VerseWords>,
  isName: (lexiconId: string) => boolean,
): Generator<FoundReference> {
  const names = [...words.keys()];
  const chapters = names.map(chapterOf);
  const verses = Array.from(words.values(), (verse) => listWords(verse, isName));
  const weights = weighWords(verses);
  const weigh = (ids: ReadonlySet<string>) =>
    Array.from(ids, (id) => weights.get(id) ?? 0).reduce((sum, weight) => sum + weight, 0);
  const lengths = verses.map((list) => weigh(new Set(list.map((word) => word.id))));

  for (const [verse, others] of findPhrases(verses, chapters)) {
    const links = Array.from(others, ([other, ids]) => {
      const weight = weigh(ids);
      const likeness = weight / Math.sqrt((lengths[verse] ?? 1) * (lengths[other] ?? 1));
      return { other, ids, weight, likeness };
    })
      .filter(({ weight, likeness }) => weight >= LEAST_WEIGHT && likeness >= LEAST_LIKENESS)
      .sort((a, b) => b.weight * b.likeness - a.weight * a.likeness || a.other - b.other)
      .slice(0, MOST_LINKS);
    for (const { other, ids } of links) {
      const [rarest] = (verses[verse] ?? [])
        .filter(
          ({ id, surface }) => ids.has(id) && !surface.split(" ").every(isEnglishFunctionWord),
        )
        .sort((a, b) => (weights.get(b.id) ?? 0) - (weights.get(a.id) ?? 0));
      yield {
        verses: [names[verse] ?? ""],
        target: names[other] ?? "",
        source: SOURCE,
        anchorPhrase: rarest?.surface ?? null,
      };
    }
  }
}

/** Words with a meaning in the order of the original; lists of names would link to each other. */
function listWords({ linked, originals }: VerseWords, isName: (id: string) => boolean): Word[] {
  return originals.flatMap(({ word: { lexiconId, homonym }, occurrence }) => {
    const english = linked[occurrence ?? -1];
    const wordClass = english?.wordClass ?? null;
    if (!english || !wordClass || !CONTENT_WORD_CLASS_CODES.has(wordClass)) return [];
    return isName(lexiconId) ? [] : { id: lexiconId + homonym, surface: english.surface };
  });
}

/** A word counts by its rarity, as in any ranked search. */
function weighWords(verses: readonly (readonly Word[])[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const list of verses) {
    for (const id of new Set(list.map((word) => word.id)))
      counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return new Map(
    Array.from(counts, ([id, count]) => [
      id,
      Math.max(0, Math.log(verses.length / count) - COMMONNESS),
    ]),
  );
}

/** For each verse the verses of other chapters with the words of the phrases that both have. */
function findPhrases(
  verses: readonly (readonly Word[])[],
  chapters: readonly string[],
): ReadonlyMap<number, ReadonlyMap<number, ReadonlySet<string>>> {
  const places = new Map<string, Set<number>>();
  verses.forEach((list, verse) => {
    list.forEach(({ id }, at) => {
      // The second next still stands close: languages put an adjective or a verb between.
      for (const next of list.slice(at + 1, at + 3)) {
        if (next.id === id) continue;
        const phrase = id < next.id ? `${id} ${next.id}` : `${next.id} ${id}`;
        const known = places.get(phrase);
        if (known) known.add(verse);
        else places.set(phrase, new Set([verse]));
      }
    });
  });
  const shared = new Map<number, Map<number, Set<string>>>();
  for (const [phrase, found] of places) {
    if (found.size > MOST_VERSES) continue;
    for (const verse of found) {
      for (const other of found) {
        if (chapters[verse] === chapters[other]) continue;
        const others = shared.get(verse) ?? new Map<number, Set<string>>();
        shared.set(verse, others);
        const ids = others.get(other) ?? new Set();
        others.set(other, ids);
        for (const id of phrase.split(" ")) ids.add(id);
      }
    }
  }
  return shared;
}
