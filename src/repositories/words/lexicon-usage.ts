import type { Database } from "../../platform/sqlite/types";
import { createFactsById } from "./facts-by-id";
import { selectLexiconVerses } from "./lexicon-verses";

export interface LexiconUsage {
  readonly lexicon_id: string;
  readonly book_verse_count: number;
  readonly total_verse_count: number;
}

const usage = createFactsById<LexiconUsage, LexiconUsage>({
  statement: (lexiconIds, bookOsis, study) => {
    const { sql, params } = selectLexiconVerses(study, lexiconIds);
    return {
      sql: `SELECT lexicon_id, sum(iif(book_osis = ?, verse_count, 0)) AS book_verse_count,
          sum(verse_count) AS total_verse_count
        FROM ${sql} GROUP BY lexicon_id`,
      params: [bookOsis, ...params],
    };
  },
  toFacts: (rows) => rows.map((row) => [row.lexicon_id, row] as const),
});

/** In how many verses of the book and of the whole Bible each entry is used. */
export function getLexiconUsageMap(
  study: Database,
  bookOsis: string,
  lexiconIds: readonly string[],
): Map<string, LexiconUsage> {
  return usage.read(study, lexiconIds, bookOsis);
}

export function prepareLexiconUsage(
  study: Database,
  bookOsis: string,
  lexiconIds: readonly string[],
): Promise<void> {
  return usage.prepare(study, lexiconIds, bookOsis);
}
