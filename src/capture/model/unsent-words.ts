import { unsentWords } from "../../storage/records/unsaved-copies";

export function readUnsentWords(source: string): string {
  const words = unsentWords.read(source);
  return typeof words === "string" ? words : "";
}

/** Blank words are none. */
export function keepUnsentWords(source: string, words: string): void {
  if (words === readUnsentWords(source)) return;
  if (words.trim()) unsentWords.keep(source, words);
  else unsentWords.drop(source);
}

/** What an opening brings along follows what was already there. */
export function joinUnsentWords(source: string, seed: string): string {
  const unsent = readUnsentWords(source);
  if (!unsent || unsent.includes(seed)) return unsent || seed;
  return `${unsent}\n${seed}`;
}
