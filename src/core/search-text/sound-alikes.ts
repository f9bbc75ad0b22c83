import { groupBy } from "../group";
import { levenshteinDistance } from "./edit-distance";

const SHORTEST_WORD = 5;
/** With more letters between them, two words only share their consonants by chance. */
const MOST_SLIPS = 3;
const MOST_FOUND = 4;

export interface SoundAlike {
  readonly token: string;
  readonly distance: number;
}

// Keyed by the list itself, as a compiled vocabulary is.
const soundsOf = new WeakMap<readonly string[], ReadonlyMap<string, readonly string[]>>();

/** The words that sound like one that was written by ear: "zacheus" for "zacchaeus". The closest first. */
export function findSoundAlikes(word: string, vocabulary: readonly string[]): SoundAlike[] {
  if (word.length < SHORTEST_WORD) return [];
  const bySound = soundsOf.get(vocabulary) ?? groupBy(vocabulary, toSound);
  soundsOf.set(vocabulary, bySound);
  return (bySound.get(toSound(word)) ?? [])
    .map((token) => ({ token, distance: levenshteinDistance(word, token) }))
    .filter(({ distance }) => distance <= MOST_SLIPS)
    .sort((a, b) => a.distance - b.distance)
    .slice(0, MOST_FOUND);
}

/** Its first letter and its other consonants, each written one way and once. */
function toSound(word: string): string {
  const consonants = word
    .replaceAll("ph", "f")
    .replace(/[ckq]/g, "k")
    .replaceAll("z", "s")
    .replace(/(?!^)[aeiouyhw]/g, "");
  return consonants.replace(/(.)\1+/g, "$1");
}
