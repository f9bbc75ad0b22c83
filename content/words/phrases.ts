import { isHebrewCode } from "./hebrew-grammar";
import { hebrewPhrase } from "./hebrew-phrases";
import { type Time, toFiniteVerb, toGerund } from "./inflections";
import { greekPronoun } from "./pronouns";
import type { OriginalWord, Surroundings } from "./types";

/** A word that no English word renders, with what hangs on it: "in the beginning", "to him". */
export function phraseOf(word: OriginalWord, meaning: string, around: Surroundings): string {
  // The marks of the dictionaries stay out, and the sign of the object has no English at all.
  const [first = ""] = meaning.replace(/ ?\([^)]*\)|\[[^\]]*\]|^-/gu, "").split(/[,/?!]/u);
  const own = first.trim().replace(/^(?:an?|the) /u, "");
  if (isHebrewCode(word.morph)) return hebrewPhrase(word, own, around);
  const gloss = /^V- /u.test(word.morph) ? `to ${own.replace(/^to /u, "")}` : own;
  return (
    greekPronoun(word, around) ??
    (gloss === "to be" ? greekVerb(word, gloss) : around.inflect(word, gloss)) ??
    greekVerb(word, gloss)
  );
}

const TIMES: ReadonlyMap<string | undefined, Time> = new Map([
  ["P", "present"],
  ["F", "future"],
]);

function greekVerb({ morph }: OriginalWord, gloss: string): string {
  const [person = "", tense, , mood, , number] = morph.slice(3);
  if (!gloss.startsWith("to ") || mood === "N") return gloss;
  if (mood === "P") return toGerund(gloss);
  const time = mood === "I" ? (TIMES.get(tense) ?? "past") : "none";
  return toFiniteVerb(gloss, { time, person, isPlural: number === "P" });
}
