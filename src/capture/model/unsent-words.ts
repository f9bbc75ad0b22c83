import { onAppStateChange } from "../../platform/system/life-cycle";
import { afterDelay, type Cancel } from "../../platform/system/schedule";
import { unsentWords } from "../../storage/records/unsaved-copies";

/** The store holds all of them in one text, which must not be written anew at every key. */
const STORE_AFTER_MS = 400;

/** Typed since the last write, by source. */
const waiting = new Map<string, string>();
let stops: readonly Cancel[] = [];

export function readUnsentWords(source: string): string {
  const words = waiting.get(source) ?? unsentWords.read(source);
  return typeof words === "string" ? words : "";
}

/** Blank words are none. */
export function keepUnsentWords(source: string, words: string): void {
  if (words === readUnsentWords(source)) return;
  waiting.set(source, words.trim() && words);
  if (stops.length === 0) stops = [afterDelay(STORE_AFTER_MS, store), onAppStateChange(store)];
}

/** What an opening brings along follows what was already there. */
export function joinUnsentWords(source: string, seed: string): string {
  const unsent = readUnsentWords(source);
  if (!unsent || unsent.includes(seed)) return unsent || seed;
  return `${unsent}\n${seed}`;
}

function store(): void {
  for (const stop of stops) stop();
  stops = [];
  for (const [source, words] of waiting) {
    if (words) unsentWords.keep(source, words);
    else unsentWords.drop(source);
  }
  waiting.clear();
}
