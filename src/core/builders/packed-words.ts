import type { BibleVerseRun } from "../../contracts/scripture-chapter";
import type { BibleVerseWordClass } from "../../contracts/word-classes";
import { groupBy } from "../group";

/** English for one word of the original. Its position in the verse's list is its occurrence index. */
export interface TranslatedWord {
  readonly lexiconId: string;
  readonly surface: string;
}

/** The linked words of a verse as the core pack stores them, without the text itself. */
export interface PackedWords {
  /**
   * "9 3G2316n 1 5G25v.4": the length of each run and, for a linked word, its entry, its class and its position,
   * unless that is the next one.
   */
  readonly runs: string;
  /** By position: words without a run, such as names, and surfaces that are not simply the text of the runs. */
  readonly others?: Readonly<Record<string, TranslatedWord | string>>;
}

type Writable<T> = { -readonly [Key in keyof T]: T[Key] };
type LinkedRun = Writable<Extract<BibleVerseRun, { readonly kind: "lexicon" }>>;

export function packWords(
  runs: readonly BibleVerseRun[],
  words: readonly TranslatedWord[],
): PackedWords {
  const positionOf = ({ key, o }: { readonly key: string; readonly o?: number }) =>
    o ?? words.findIndex(({ lexiconId }) => lexiconId === key);
  const linked = runs.filter((run) => run.kind === "lexicon");
  const texts = groupBy(linked, positionOf);
  const others = words.flatMap(({ lexiconId, surface }, position) => {
    const own = texts.get(position);
    if (own?.map(({ text }) => text).join(" ") === surface) return [];
    return [[position, own ? surface : { lexiconId, surface }] as const];
  });
  const placed = new Set([...words.keys()].filter((position) => !texts.has(position)));
  let next = 0;
  const packed = runs.map((run) => {
    if (run.kind === "plain") return run.text.length;
    const position = positionOf(run);
    while (placed.has(next)) next += 1;
    placed.add(position);
    return `${run.text.length}${run.key}${run.c ?? ""}${position === next ? "" : `.${position}`}`;
  });
  return {
    runs: packed.join(" "),
    ...(others.length > 0 && { others: Object.fromEntries(others) }),
  };
}

const RUN = /(\d+)([A-Z]\d+)?([a-z])?(?:\.(\d+))?/gu;

/** Every chapter that is opened waits for this, so it is written for speed. */
export function unpackRuns(packed: PackedWords, text: string): BibleVerseRun[] {
  return placeRuns(packed, text).runs;
}

export function unpackWords(
  packed: PackedWords,
  text: string,
): { readonly runs: BibleVerseRun[]; readonly words: readonly TranslatedWord[] } {
  const { runs, positions } = placeRuns(packed, text);
  const words: TranslatedWord[] = [];
  for (const [index, position] of positions) {
    const { text: own, key: lexiconId } = runs[index] as LinkedRun;
    const before = words[position];
    words[position] = { lexiconId, surface: before ? `${before.surface} ${own}` : own };
  }
  for (const [key, other] of Object.entries(packed.others ?? {})) {
    const position = Number(key);
    const word = typeof other === "string" ? words[position] : other;
    if (word) words[position] = typeof other === "string" ? { ...word, surface: other } : word;
  }
  return { runs, words };
}

function placeRuns({ runs: packed, others = {} }: PackedWords, text: string) {
  const runs: BibleVerseRun[] = [];
  /** Of each linked run, by its index. */
  const positions = new Map<number, number>();
  const ids: string[] = [];
  for (const position of Object.keys(others)) {
    const other = others[position];
    if (typeof other === "object") ids[Number(position)] = other.lexiconId;
  }
  let end = 0;
  let next = 0;
  for (const [, length, key, c, place] of packed.matchAll(RUN)) {
    const start = end;
    end += Number(length);
    const own = text.slice(start, end);
    if (key === undefined) {
      runs.push({ kind: "plain", text: own });
      continue;
    }
    while (ids[next] !== undefined) next += 1;
    const position = place === undefined ? next : Number(place);
    ids[position] = key;
    positions.set(runs.length, position);
    const run: LinkedRun = { kind: "lexicon", text: own, key };
    if (c) run.c = c as BibleVerseWordClass;
    runs.push(run);
  }
  for (const [index, position] of positions) {
    const run = runs[index] as LinkedRun;
    if (ids.indexOf(run.key) !== ids.lastIndexOf(run.key)) run.o = position;
  }
  return { runs, positions };
}
