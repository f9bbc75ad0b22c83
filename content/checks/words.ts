import type { Database } from "../../src/platform/sqlite/types";
import { ROW_WORDS } from "../authored/row-words";
import { OWN_MEANINGS } from "../authored/sense-labels";
import type { Bible, Sources } from "../pipeline/types";
import { verseId } from "../tables/rows";

/** What a rule can tell of texts that were cut out of a dictionary. */
const FAULTS: readonly (readonly [name: string, isFaulty: (label: string) => boolean])[] = [
  ["half a bracket", (label) => label.split("(").length !== label.split(")").length],
  ["a word twice", (label) => /\b(\p{L}+) \1\b/iu.test(label)],
  ["no end", (label) => /(?:[,;:(]| (?:an?|the))$/u.test(label)],
];

export function checkSenses(sources: Sources, study: Database): string[] {
  const rows = study.valuesSync("select sense_id, label from lexicon_senses");
  const faults = rows.flatMap(([id, label]) =>
    FAULTS.filter(([, isFaulty]) => isFaulty(String(label))).map(
      ([name]) => `The sense ${id} has ${name}: ${label}`,
    ),
  );
  return sources.list("ubs-hebrew").length > 0 ? [...faults, ...findIdleMeanings(rows)] : faults;
}

/** Those of our own meanings that replace nothing, as after a dictionary has changed its words. */
function findIdleMeanings(rows: readonly (readonly unknown[])[]): string[] {
  const inUse = new Set(
    rows.map(([id, label]) => `${String(id).replace(/\D+$|\..*/u, "")} ${label}`),
  );
  return [...OWN_MEANINGS].flatMap(([key, { label }]) => {
    const [number = ""] = /^[GH]\d+/u.exec(key) ?? [];
    return inUse.has(`${number} ${label}`) ? [] : `No sense takes our meaning for "${key}".`;
  });
}

/** Verses that the editions of the Hebrew and Greek text at hand leave out. */
const WITHOUT_ORIGINAL = /^(?:Neh\.7\.68|John\.(?:7\.53|8\.(?:\d|1[01]))|Rom\.16\.2[567])$/u;

/** Another Bible has verses that the editions leave out besides. */
export function checkOriginals({ sourceId, verses }: Bible, study: Database): string[] {
  if (sourceId !== "bsb") return [];
  const rows = study.valuesSync("select distinct verse_id from verse_source_words");
  const known = new Set(rows.map(([id]) => id));
  return [...verses.keys()]
    .filter((osis) => known.has(verseId(osis)) === WITHOUT_ORIGINAL.test(osis))
    .map((osis) => `${osis} has ${known.has(verseId(osis)) ? "an" : "no"} original text.`);
}

/** Those of our own rows that no word has, as after a rule has learned to make them. */
export function checkRows({ sourceId }: Bible, study: Database): string[] {
  if (sourceId !== "bsb") return [];
  const rows = study.valuesSync(
    "select verse_id, lexicon_id, translit, gloss from verse_source_words join word_forms using (word_form_id)",
  );
  const known = new Set(
    rows.flatMap(([verse, id, ...texts]) => {
      const word = [id || "-", ...texts].join(" ");
      return [word, `${verse} ${word}`];
    }),
  );
  return [...ROW_WORDS].flatMap(([key, own]) => {
    const [, osis, word] = /^(?:(\w+\.\d+\.\d+) )?(.+?) \[/u.exec(key) ?? [];
    const place = osis ? `${verseId(osis)} ${word}` : word;
    return known.has(`${place} ${own}`) ? [] : `No row takes "${own}" for "${key}".`;
  });
}
