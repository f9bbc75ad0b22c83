import { LEXICON_HEAD_FUNCTION_WORDS } from "../../src/core/search-text/english-words";
import type { VerseWords } from "../words/verse-words";

export interface SharedWords {
  /** OSIS verse */
  readonly target: string;
  /** The English word of the first verse that the rarest shared original word stands behind. */
  readonly surface: string;
}

// Words of more verses than this link nothing in particular.
const MOST_VERSES = 400;
/** Share of two verses' weight that lies in the words they share; found by reading the results. */
const LEAST_LIKENESS = 0.33;
const LEAST_WORDS = 2;
const MOST_LINKS = 3;

interface Word {
  readonly id: number;
  readonly surface: string;
}

/** Verses of other chapters that share rare Hebrew or Greek words, by OSIS verse, the closest first. */
export function findSharedWords(
  words: ReadonlyMap<string, VerseWords>,
): ReadonlyMap<string, readonly SharedWords[]> {
  const names = [...words.keys()];
  const chapters = names.map((osis) => osis.slice(0, osis.lastIndexOf(".")));
  const { verses, places } = indexWords([...words.values()]);
  // A word counts by its rarity, as in any ranked search.
  const weights = places.map((list) => Math.log(names.length / list.length) ** 2);
  const weightOf = (word: Word) => weights[word.id] ?? 0;
  const lengths = verses.map((list) =>
    Math.sqrt(list.reduce((total, word) => total + weightOf(word), 0)),
  );

  const shared = new Map<string, readonly SharedWords[]>();
  const scores = new Float64Array(names.length);
  const counts = new Uint8Array(names.length);
  verses.forEach((list, verse) => {
    const touched: number[] = [];
    for (const word of list) {
      const others = places[word.id] ?? [];
      if (others.length > MOST_VERSES) continue;
      for (const other of others) {
        if (counts[other] === 0) touched.push(other);
        counts[other] = (counts[other] ?? 0) + 1;
        scores[other] = (scores[other] ?? 0) + weightOf(word);
      }
    }
    const likenessOf = (other: number) =>
      (scores[other] ?? 0) / ((lengths[verse] ?? 1) * (lengths[other] ?? 1));
    const links = touched
      .filter((other) => (counts[other] ?? 0) >= LEAST_WORDS && chapters[other] !== chapters[verse])
      .map((other) => ({ other, likeness: likenessOf(other) }))
      .filter(({ likeness }) => likeness >= LEAST_LIKENESS)
      .sort((a, b) => b.likeness - a.likeness || a.other - b.other)
      .slice(0, MOST_LINKS)
      .map(({ other }) => {
        const ids = new Set(verses[other]?.map((word) => word.id));
        const [rarest] = list
          .filter((word) => ids.has(word.id))
          .sort((a, b) => weightOf(b) - weightOf(a));
        return { target: names[other] ?? "", surface: rarest?.surface ?? "" };
      });
    for (const other of touched) {
      scores[other] = 0;
      counts[other] = 0;
    }
    if (links.length > 0) shared.set(names[verse] ?? "", links);
  });
  return shared;
}

/** The words of each verse, each once, and the verses of each word. */
function indexWords(all: readonly VerseWords[]): {
  readonly verses: readonly (readonly Word[])[];
  readonly places: readonly (readonly number[])[];
} {
  const ids = new Map<string, number>();
  const places: number[][] = [];
  const verses = all.map(({ linked }, verse) => {
    const list = new Map<number, Word>();
    for (const { lexiconId, surface } of linked) {
      // Lists of names would link to each other and to little else.
      const isName = /^\p{Lu}/u.test(surface);
      if (isName || LEXICON_HEAD_FUNCTION_WORDS.has(surface)) continue;
      const id = ids.get(lexiconId) ?? ids.size;
      ids.set(lexiconId, id);
      if (list.has(id)) continue;
      list.set(id, { id, surface });
      places[id] = [...(places[id] ?? []), verse];
    }
    return [...list.values()];
  });
  return { verses, places };
}
