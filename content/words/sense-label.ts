import {
  BIBLE_VERSE_WORD_CLASS_CODES,
  type BibleVerseWordClass,
} from "../../src/contracts/word-classes";

const { noun: NOUN, verb: VERB, adj: ADJECTIVE, adv: ADVERB } = BIBLE_VERSE_WORD_CLASS_CODES;

interface LabelledWord {
  readonly id: string;
  readonly wordClass: BibleVerseWordClass | null;
  /** What the word means by itself. */
  readonly gloss: string;
}

/** The glosses that suit the word: the Greek dictionary has one text for "to love" and "love". */
export function fitLabel(label: string, { id, wordClass, gloss }: LabelledWord): string {
  const glosses = splitLabel(label);
  const isShared = id.startsWith("G");
  const verbal = glosses.filter((each) => /^(?:to|can|must|has|ought|should)\b/u.test(each));
  const others = glosses.filter((each) => !each.startsWith("to "));
  const fitting = {
    [VERB]: isShared && verbal.length > 0 ? verbal : glosses,
    // In an idiom the noun is only a part: "hand, to seize, to arrest".
    [NOUN]: others.length > 0 ? others : [withoutArticle(gloss), ...verbal],
    [ADJECTIVE]: glosses.map((each) => each.replace(/^to be /u, "")),
    [ADVERB]: glosses.map((each) => each.replace(/^to be /u, "")),
  } as const;
  return [...new Set(fitting[wordClass as keyof typeof fitting] ?? glosses)].join(", ");
}

function withoutArticle(gloss: string): string {
  return gloss.replace(/^(?:an?|the(?: act of)?) /u, "");
}

/** As the Bible at hand has it: "Rebekah", whom the dictionary calls "Rebecca". */
export function spellName(label: string, rendering: string): string {
  return chooseNames(splitLabel(label), rendering).join(", ");
}

function chooseNames(glosses: readonly string[], rendering: string): readonly string[] {
  const [first = ""] = glosses;
  const isPeople = /^an? \p{Lu}/u.test(first);
  if (isPeople) return glosses.map((gloss) => gloss.replace(/^an? /u, ""));
  if (!/^\p{Lu}/u.test(rendering) || rendering === `${first}s`) return glosses;
  const isTitle = /^\p{Lu}{2,}$/u.test(rendering);
  const own =
    glosses.find((gloss) => lettersOf(gloss) === lettersOf(rendering)) ??
    glosses.find((gloss) => soundOf(gloss) === soundOf(rendering));
  if (own === undefined && !isTitle) return glosses;
  return [rendering, ...glosses.filter((gloss) => lettersOf(gloss) !== lettersOf(own ?? ""))];
}

function splitLabel(label: string): readonly string[] {
  return label.split(/, (?![^(]*\))/u);
}

function lettersOf(name: string): string {
  return name.toLowerCase().replace(/[^\p{L}]/gu, "");
}

/** The consonants as they are heard, for "Rebecca" and "Rebekah". */
function soundOf(name: string): string {
  return lettersOf(name)
    .replace(/[cq]/gu, "k")
    .replace(/x/gu, "ks")
    .replace(/[aeiouyhw]/gu, "")
    .replace(/(.)\1+/gu, "$1");
}
