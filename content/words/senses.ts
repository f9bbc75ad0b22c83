import { groupBy } from "../../src/core/group";
import type { Sources } from "../pipeline/types";
import { listFiledNumbers, readEnglishVerses } from "../readers/hebrew-text";
import { readUbsDictionary, type UbsEntry } from "../readers/ubs-dictionaries";
import { collectVerbs, type SenseText, splitGreekSense, splitHebrewSense } from "./sense-text";
import type { OriginalText, OriginalWord, WordSense } from "./types";

/** The dictionary lists it in one entry with "with" and "mattock", and none of its verses. */
const OBJECT_MARKER = "H853";

interface ListedWord {
  /** Its lemma and its numbers. */
  readonly keys: readonly string[];
  readonly senses: readonly { readonly sense: WordSense; readonly verses: readonly string[] }[];
}

/** Each word with the sense that lists its verse. Where two different ones do, it has none. */
export function assignSenses(sources: Sources, original: OriginalText): OriginalText {
  const listed = readListedWords(sources).flatMap(({ keys, senses }) =>
    senses.flatMap(({ sense, verses }) => verses.map((osis) => ({ osis, keys, sense }))),
  );
  if (listed.length === 0) return original;
  const byVerse = groupBy(listed, ({ osis }) => osis);
  return new Map(
    Array.from(original, ([osis, words]) => {
      const ofVerse = byVerse.get(osis) ?? [];
      const sensesOf = (key: string | undefined) =>
        ofVerse.filter(({ keys }) => key && keys.includes(key)).map(({ sense }) => sense);
      const withSense = (word: OriginalWord): OriginalWord => {
        if (word.lexiconId === OBJECT_MARKER) return word;
        // The lemma first: the two sources number some Greek words differently.
        const byLemma = sensesOf(word.lemma);
        const [sense, ...others] = byLemma.length > 0 ? byLemma : sensesOf(word.lexiconId);
        if (!sense || others.some(({ label }) => label !== sense.label)) return word;
        const { lexiconId, homonym, form, morph } = word;
        return { lexiconId, homonym, form, morph, sense };
      };
      return [osis, words.map(withSense)];
    }),
  );
}

function readListedWords(sources: Sources): ListedWord[] {
  const greek = readUbsDictionary(sources, "greek");
  const hebrew = readUbsDictionary(sources, "hebrew");
  const english = readEnglishVerses(sources);
  const verbs = collectVerbs(
    [...greek, ...hebrew].flatMap(({ senses }) => senses.map(({ text }) => text)),
  );
  return [
    ...greek.map((entry) => ({
      keys: [entry.lemma, ...entry.numbers],
      senses: describeSenses(entry, "ubs_sdgnt", (text) => splitGreekSense(text, verbs)),
    })),
    ...hebrew.map((entry) => ({
      keys: entry.numbers.flatMap(listFiledNumbers),
      senses: describeSenses(entry, "ubs_sdbh", (text) => splitHebrewSense(text, verbs)).map(
        ({ sense, verses }) => ({ sense, verses: verses.map((osis) => english.get(osis) ?? osis) }),
      ),
    })),
  ];
}

function describeSenses(
  { senses }: UbsEntry,
  sourceId: string,
  split: (text: string) => SenseText,
) {
  return senses
    .map(({ code, domain, text, verses }) => ({
      sense: { sourceId, code, domain, ...split(text) },
      verses,
    }))
    .filter(({ sense }) => sense.label !== "");
}
