import { gatherByWord, type VerseHit } from "./hits";

interface LongerList {
  readonly hits: readonly VerseHit[];
  /** The ids of those that have come. */
  readonly added: ReadonlySet<string>;
}

/**
 * A longer search ranks anew. What a person has seen stays in its place all the same; what has come
 * follows it, or joins the verses of its word.
 */
export function addNextPage(seen: readonly VerseHit[], found: readonly VerseHit[]): LongerList {
  const known = new Set(seen.map(({ id }) => id));
  const fresh = found.filter(({ id }) => !known.has(id));
  const all = [...seen, ...fresh];
  const ofWords = all.filter((hit) => hit.searchMatchKind === "lemma");
  const ofText = all.filter((hit) => hit.searchMatchKind !== "lemma");
  return {
    hits: [...ofText, ...gatherByWord(ofWords)],
    added: new Set(fresh.map(({ id }) => id)),
  };
}
