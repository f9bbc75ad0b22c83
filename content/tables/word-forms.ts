import type { Bible, TableRow, TableRows } from "../pipeline/types";
import { type DictionaryWord, glossInText } from "../words/dictionary";
import { describeWord, transliterate } from "../words/grammar";
import { splitHebrewForm } from "../words/hebrew-grammar";
import type { OriginalWord } from "../words/types";
import type { VerseWords } from "../words/verse-words";
import { verseId } from "./rows";

interface Form {
  readonly id: string;
  readonly word: OriginalWord;
  /** Its meaning by itself: "beginning". */
  readonly gloss: string;
  /** With what hangs on the word: "in the beginning". */
  readonly phrase: string;
}

/** Word forms, the original words of every verse, and which English words stand for them. */
export function buildWordFormTables(
  bible: Bible,
  words: ReadonlyMap<string, VerseWords>,
  dictionary: ReadonlyMap<string, DictionaryWord>,
): readonly TableRows[] {
  const senseIds = new Set(
    [...dictionary.values()].flatMap(({ senses }) => senses.map(({ id }) => id)),
  );
  const forms = new Map<string, Form>();
  const formCounts = new Map<string, number>();
  const formOf = (word: OriginalWord): Form => {
    const key = `${word.lexiconId}${word.homonym} ${word.form} ${word.morph}`;
    const known = forms.get(key);
    if (known !== undefined) return known;
    const count = (formCounts.get(word.lexiconId) ?? 0) + 1;
    formCounts.set(word.lexiconId, count);
    const gloss = glossInText(dictionary, word);
    const id = `${word.lexiconId}-${count}`;
    const form = { id, word, gloss, phrase: phraseOf(word, gloss) };
    forms.set(key, form);
    return form;
  };

  function* placedWords() {
    for (const { osis } of bible.verses.values()) {
      for (const [position, original] of (words.get(osis)?.originals ?? []).entries()) {
        yield { ...original, position, verse: verseId(osis), form: formOf(original.word) };
      }
    }
  }
  function* sourceWordRows(): Generator<TableRow> {
    for (const { verse, position, form, occurrence } of placedWords()) {
      yield {
        verse_id: verse,
        source_position: position,
        word_form_id: form.id,
        gloss: form.phrase,
        occurrence_index: occurrence,
      };
    }
  }
  function* alignmentRows(): Generator<TableRow> {
    for (const { verse, form, word, occurrence, confidence } of placedWords()) {
      if (occurrence === null) continue;
      yield {
        verse_id: verse,
        lexicon_id: word.lexiconId,
        occurrence_index: occurrence,
        word_form_id: form.id,
        join_confidence: confidence,
      };
    }
  }
  function* formRows(): Generator<TableRow> {
    for (const form of forms.values()) yield formRow(form, senseIds);
  }
  const table = (name: string, rows: Iterable<TableRow>): TableRows => ({
    pack: "study",
    table: name,
    sourceIds: ["morphhb", "sblgnt"],
    rows,
  });
  return [
    table("verse_source_words", sourceWordRows()),
    table("verse_word_alignments", alignmentRows()),
    // Last, since the forms are gathered while the words are written.
    table("word_forms", formRows()),
  ];
}

function formRow({ id, word, gloss }: Form, senseIds: ReadonlySet<string>): TableRow {
  const senseId = word.lexiconId + word.homonym;
  const parts = partsOf(word, gloss);
  return {
    word_form_id: id,
    lexicon_id: word.lexiconId,
    sense_id: senseIds.has(senseId) ? senseId : null,
    source_form: word.form.replaceAll("/", ""),
    translit: transliterate(word),
    morph_code: word.morph,
    parsing: describeWord(word),
    ln_code: null,
    parts_json: parts.length < 2 ? null : JSON.stringify(parts),
  };
}

type Part = readonly [text: string, gloss: string, role: string];

function partsOf(word: OriginalWord, gloss: string): readonly Part[] {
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

/** The word with what hangs on it: "in the beginning", "to him". */
function phraseOf(word: OriginalWord, gloss: string): string {
  const parts = partsOf(word, gloss);
  if (parts.length === 0) return gloss;
  const isPreposition = parts.some(([, , role], index) => {
    return role === "c" && splitHebrewForm(word.morph)[index]?.code.startsWith("R");
  });
  return parts
    .filter(([, , role]) => role !== "s" || isPreposition)
    .map(([, partGloss]) => partGloss)
    .filter(Boolean)
    .join(" ");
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
