import type { Database } from "../src/platform/sqlite/types";

/** What a rule can tell of texts that were cut out of a dictionary. */
const FAULTS: readonly (readonly [name: string, isFaulty: (label: string) => boolean])[] = [
  ["half a bracket", (label) => label.split("(").length !== label.split(")").length],
  ["a word twice", (label) => /\b(\p{L}+) \1\b/iu.test(label)],
  ["no end", (label) => /(?:[,;:(]| (?:an?|the|and|or))$/u.test(label)],
];

export function checkSenses(study: Database): string[] {
  const rows = study.valuesSync("select sense_id, label from lexicon_senses");
  return rows.flatMap(([id, label]) =>
    FAULTS.filter(([, isFaulty]) => isFaulty(String(label))).map(
      ([name]) => `The sense ${id} has ${name}: ${label}`,
    ),
  );
}
