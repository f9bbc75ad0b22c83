import { normalizeLocalSearchText } from "../../src/core/search-text/normalize";
import type { Bible, TableRow, TableRows } from "../pipeline/types";
import type { DictionaryWord } from "../words/dictionary";
import { listUsualSpellings } from "../words/usual-spellings";
import type { VerseWords } from "../words/verse-words";
import { verseId } from "./rows";

/** Renderings under which an entry is found; more would hide the frequent words behind rare ones. */
const MOST_RENDERINGS = 6;

export function buildSearchTables(
  bible: Bible,
  words: ReadonlyMap<string, VerseWords>,
  dictionary: ReadonlyMap<string, DictionaryWord>,
): readonly TableRows[] {
  const terms = Array.from(dictionary.values(), termRow);
  const table = (
    name: string,
    sourceIds: readonly string[],
    rows: Iterable<TableRow>,
  ): TableRows => ({
    pack: "core",
    table: name,
    sourceIds,
    rows,
  });
  return [
    table("verse_search_docs", [bible.sourceId], verseRows(bible)),
    table("verse_lemma_occurrences", [bible.sourceId], occurrenceRows(bible, words)),
    table("lemma_search_terms", ["strongs", "tbesh", "dodson"], terms),
    table("search_token_vocabulary", [bible.sourceId, "strongs"], vocabularyRows(bible, terms)),
  ];
}

function* verseRows(bible: Bible): Iterable<TableRow> {
  for (const book of bible.books) {
    for (const { chapter, verses } of book.chapters) {
      for (const { osis, verse, text } of verses) {
        yield {
          verse_id: verseId(osis),
          book_osis: book.osis,
          book_num: book.num,
          chapter,
          verse,
          text,
        };
      }
    }
  }
}

function* occurrenceRows(bible: Bible, words: ReadonlyMap<string, VerseWords>): Iterable<TableRow> {
  for (const osis of bible.verses.keys()) {
    for (const [index, { lexiconId, surface }] of (words.get(osis)?.linked ?? []).entries()) {
      yield { verse_id: verseId(osis), lexicon_id: lexiconId, surface, occurrence_index: index };
    }
  }
}

function termRow(word: DictionaryWord): TableRow {
  const { id, lemma, translit, entry, gloss, renderings } = word;
  const unpointed = lemma.normalize("NFD").replace(/\p{M}/gu, "");
  const searched = [lemma, unpointed, translit, entry?.translit ?? "", gloss]
    .concat(renderings.slice(0, MOST_RENDERINGS), listUsualSpellings(word), id)
    .flatMap((text) => normalizeLocalSearchText(text).split(" "));
  return {
    lexicon_id: id,
    lemma,
    transliteration: translit || null,
    gloss,
    search_text: [...new Set(searched)].filter(Boolean).join(" "),
    pronunciation: entry?.pronunciation || null,
  };
}

function* vocabularyRows(bible: Bible, terms: readonly TableRow[]): Iterable<TableRow> {
  const lanes = {
    lexicon: terms.map((row) => String(row.search_text)),
    scripture: Array.from(bible.verses.values(), (verse) => normalizeLocalSearchText(verse.text)),
  };
  for (const [lane, texts] of Object.entries(lanes)) {
    const tokens = new Set(texts.flatMap((text) => text.split(" ")));
    tokens.delete("");
    for (const token of [...tokens].sort()) yield { lane, token };
  }
}
