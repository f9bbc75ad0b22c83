import { splitHebrewForm } from "./hebrew-grammar";
import type { OriginalWord } from "./types";

type Part = readonly [text: string, gloss: string, role: string];

/** A Hebrew word with what hangs on it, piece by piece; none for a word that is one piece. */
export function partsOf(word: OriginalWord, gloss: string): readonly Part[] {
  const texts = word.form.split("/");
  if (texts.length < 2) return [];
  const parts = splitHebrewForm(word.morph);
  const coreCode = parts.find((part) => part.role === "c")?.code ?? "";
  return texts.map((text, index) => {
    const { code, role } = parts[index] ?? { code: "", role: "c" };
    if (code.startsWith("S")) return [text, suffixGloss(code, coreCode), role];
    const isCoreWord = role === "c" && gloss !== "";
    return [text, isCoreWord ? gloss : prefixGloss(code, text), role];
  });
}

/**
 * A word that no English word renders, with what hangs on it: "in the beginning", "to him". The
 * marks of the dictionaries stay out, and the sign of the object has no English at all.
 */
export function phraseOf(word: OriginalWord, gloss: string): string {
  const [first = ""] = gloss.replace(/ ?\([^)]*\)|\[[^\]]*\]|^-/gu, "").split(/[,/]/u);
  const own = greekPronoun(word) ?? hebrewPronoun(word) ?? first.trim();
  const parts = partsOf(word, own);
  if (parts.length === 0) return own;
  const core = splitHebrewForm(word.morph).find(({ role }) => role === "c")?.code ?? "";
  const glossesOf = (wanted: string) =>
    parts.filter(([, , role]) => role === wanted).map(([, partGloss]) => partGloss);
  const [before, itself, after] = [glossesOf("p"), glossesOf("c"), glossesOf("s")];
  const hasPrefix = before.some(Boolean);
  const bare = itself.map((text) => (hasPrefix ? text.replace(/^to /u, "") : text));
  // The article before a participle: "those who perish".
  const lead = core.startsWith("V") ? before.map((text) => text.replace(/\bthe$/u, "who")) : before;
  const isOwned = /^[NA]/u.test(core);
  return [...lead, ...(isOwned ? [...after, ...bare] : [...bare, ...after])]
    .filter(Boolean)
    .join(" ");
}

const SUBJECTS: ReadonlyMap<string, string> = new Map([
  ["ms", "he"],
  ["fs", "she"],
  ["mp", "they"],
  ["fp", "they"],
]);

function hebrewPronoun({ morph }: OriginalWord): string | null {
  return SUBJECTS.get(/Pp3(..)$/u.exec(morph)?.[1] ?? "") ?? null;
}

/** Subject, owner and object. */
const GREEK_PRONOUNS: ReadonlyMap<string, readonly string[]> = new Map([
  ["G1473 S", ["I", "my", "me"]],
  ["G1473 P", ["we", "our", "us"]],
  ["G846 SM", ["he", "his", "him"]],
  ["G846 SF", ["she", "her", "her"]],
  ["G846 SN", ["it", "its", "it"]],
  ["G846 P", ["they", "their", "them"]],
]);

function greekPronoun({ lexiconId, morph }: OriginalWord): string | null {
  const [, grammaticalCase = "N", number = "S", gender = "M"] =
    /([NGDA])([SP])([MFN])?-+$/u.exec(morph) ?? [];
  const forms =
    GREEK_PRONOUNS.get(`${lexiconId} ${number}`) ??
    GREEK_PRONOUNS.get(`${lexiconId} ${number}${gender}`);
  return forms?.[Math.min("NGDA".indexOf(grammaticalCase), 2)] ?? null;
}

const PREPOSITIONS = new Map([
  ["ב", "in"],
  ["כ", "like"],
  ["ל", "to"],
  ["מ", "from"],
]);

function prefixGloss(code: string, text: string): string {
  if (code === "C") return "and";
  if (code === "Td") return "the";
  if (code === "Tr") return "that";
  if (!code.startsWith("R")) return "";
  const preposition = PREPOSITIONS.get(text.slice(0, 1)) ?? "";
  return code === "Rd" ? `${preposition} the` : preposition;
}

const OWNERS = new Map(
  "1s my|2s your|3ms his|3fs her|1p our|2p your|3p their"
    .split("|")
    .map((entry) => entry.split(" ") as [string, string]),
);
const OBJECTS = new Map(
  "1s me|2s you|3ms him|3fs her|1p us|2p you|3p them"
    .split("|")
    .map((entry) => entry.split(" ") as [string, string]),
);

function suffixGloss(code: string, coreCode: string): string {
  if (code === "Sd") return "toward";
  const [, person, gender, number] = /^Sp([123])([mfcb])([sp])$/u.exec(code) ?? [];
  const names = /^[NA]/u.test(coreCode) ? OWNERS : OBJECTS;
  return names.get(`${person}${gender}${number}`) ?? names.get(`${person}${number}`) ?? "";
}
