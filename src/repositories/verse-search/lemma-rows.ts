import { type Asking, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { createPlaceholders } from "../study-query";
import { filterByScope, type SearchScope, VERSE_COLUMNS, type VerseRow } from "./verse-rows";

export interface LemmaRow {
  readonly lexiconId: string;
  readonly lemma: string;
  readonly transliteration: string | null;
  readonly pronunciation: string | null;
  readonly gloss: string;
  readonly searchText: string;
}

export interface OccurrenceRow extends VerseRow {
  readonly lexiconId: string;
  readonly occurrenceIndex: number;
  /** The English that renders the word in this verse. */
  readonly surface: string;
}

const LEMMA_COLUMNS = `terms.lexicon_id AS lexiconId, terms.lemma, terms.transliteration,
  terms.pronunciation, terms.gloss, terms.search_text AS searchText`;
const OCCURRENCES = `verse_lemma_occurrences AS words
  JOIN verse_search_docs AS docs ON docs.verse_id = words.verse_id`;

/** The best first. */
export function queryLemmaRows(core: Database, match: string, limit: number): Asking<LemmaRow[]> {
  return ask(
    core,
    `SELECT ${LEMMA_COLUMNS} FROM lemma_search_terms_fts
     JOIN lemma_search_terms AS terms ON terms.rowid = lemma_search_terms_fts.rowid
     WHERE lemma_search_terms_fts MATCH ?
     ORDER BY bm25(lemma_search_terms_fts), terms.lexicon_id LIMIT ?`,
    [match, limit],
  );
}

export function queryLemmaRowsById(core: Database, lexiconId: string): Asking<LemmaRow[]> {
  return ask(
    core,
    `SELECT ${LEMMA_COLUMNS} FROM lemma_search_terms AS terms WHERE terms.lexicon_id = ?`,
    [lexiconId],
  );
}

/** In the Bible's order, so that the limit leaves out the last books. */
export function queryOccurrenceRows(
  core: Database,
  lexiconIds: readonly string[],
  scope: SearchScope,
  limit: number,
): Asking<OccurrenceRow[]> {
  const filter = filterByScope(scope);
  return ask(
    core,
    `SELECT ${VERSE_COLUMNS}, words.lexicon_id AS lexiconId,
       words.occurrence_index AS occurrenceIndex, words.surface
     FROM ${OCCURRENCES}
     WHERE words.lexicon_id IN (${createPlaceholders(lexiconIds.length)}) ${filter.sql}
     ORDER BY docs.book_num, docs.chapter, docs.verse, words.occurrence_index LIMIT ?`,
    [...lexiconIds, ...filter.params, limit],
  );
}

export function* queryLemmaDistinctVerseCountsByLexicon(
  core: Database,
  lexiconIds: readonly string[],
  scope: SearchScope,
): Asking<Map<string, number>> {
  const filter = filterByScope(scope);
  const rows = yield* ask<{ lexiconId: string; total: number }>(
    core,
    `SELECT words.lexicon_id AS lexiconId, count(DISTINCT words.verse_id) AS total
     FROM ${OCCURRENCES}
     WHERE words.lexicon_id IN (${createPlaceholders(lexiconIds.length)}) ${filter.sql}
     GROUP BY words.lexicon_id`,
    [...lexiconIds, ...filter.params],
  );
  return new Map(rows.map(({ lexiconId, total }) => [lexiconId, total]));
}
