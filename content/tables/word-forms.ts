import type { Bible, TableRow, TableRows } from "../pipeline/types";
import { type DictionaryWord, glossInText } from "../words/dictionary";
import { partsOf, phraseOf } from "../words/glosses";
import { describeWord, transliterate } from "../words/grammar";
import type { OriginalWord } from "../words/types";
import type { VerseWords } from "../words/verse-words";
import { senseIdOf } from "./lexicon-senses";
import { verseId } from "./rows";

interface Form {
  readonly id: string;
  readonly word: OriginalWord;
  readonly senseId: string | null;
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
  const forms = new Map<string, Form>();
  const formCounts = new Map<string, number>();
  // One spelling with two senses is two forms.
  const formOf = (word: OriginalWord): Form => {
    const senseId = senseIdOf(dictionary.get(word.lexiconId), word);
    const key = `${word.lexiconId}${word.homonym} ${word.form} ${word.morph} ${senseId}`;
    const known = forms.get(key);
    if (known !== undefined) return known;
    const count = (formCounts.get(word.lexiconId) ?? 0) + 1;
    formCounts.set(word.lexiconId, count);
    const gloss = glossInText(dictionary, word);
    const id = `${word.lexiconId}-${count}`;
    const form = { id, word, senseId, gloss, phrase: phraseOf(word, gloss) };
    forms.set(key, form);
    return form;
  };

  const sourceWords: TableRow[] = [];
  const alignments: TableRow[] = [];
  for (const osis of bible.verses.keys()) {
    const { linked = [], originals = [] } = words.get(osis) ?? {};
    const verse = verseId(osis);
    for (const [position, { word, occurrence, confidence }] of originals.entries()) {
      const form = formOf(word);
      sourceWords.push({
        verse_id: verse,
        source_position: position,
        word_form_id: form.id,
        gloss: (occurrence === null ? form.phrase : linked[occurrence]?.phrase) || null,
        occurrence_index: occurrence,
      });
      if (occurrence === null) continue;
      alignments.push({
        verse_id: verse,
        lexicon_id: word.lexiconId,
        occurrence_index: occurrence,
        word_form_id: form.id,
        join_confidence: confidence,
      });
    }
  }
  const table = (name: string, rows: Iterable<TableRow>): TableRows => ({
    pack: "study",
    table: name,
    sourceIds: ["morphhb", "sblgnt", bible.sourceId],
    rows,
  });
  return [
    table("verse_source_words", sourceWords),
    table("verse_word_alignments", alignments),
    table("word_forms", Array.from(forms.values(), formRow)),
  ];
}

function formRow({ id, word, senseId, gloss }: Form): TableRow {
  const parts = partsOf(word, gloss);
  return {
    word_form_id: id,
    lexicon_id: word.lexiconId,
    sense_id: senseId,
    source_form: word.form.replaceAll("/", ""),
    translit: transliterate(word),
    morph_code: word.morph,
    parsing: describeWord(word),
    ln_code: word.sense?.code ?? null,
    parts_json: parts.length < 2 ? null : JSON.stringify(parts),
  };
}
