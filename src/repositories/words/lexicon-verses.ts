import type { Database } from "../../platform/sqlite/types";
import { isOneOf, type SqlPart } from "../sql-parts";
import { hasTable } from "../study-tables";

/**
 * How many verses use each entry, and which, as `chapter * 1000 + verse`: a row for each book or, in study packs of
 * earlier releases, for each verse.
 */
export function selectLexiconVerses(study: Database, lexiconIds: readonly string[]): SqlPart {
  const { sql, params } = isOneOf("lexicon_id", lexiconIds);
  const rows = hasTable(study, "lexicon_verses")
    ? `SELECT * FROM lexicon_verses WHERE ${sql}`
    : `SELECT lexicon_id, book_num, book_osis, 1 AS verse_count,
        json_array(chapter * 1000 + verse) AS verses_json
      FROM (
        SELECT DISTINCT lexicon_id, book_num, chapter, verse, book_osis
        FROM verse_lexicon_refs WHERE ${sql}
      )`;
  return { sql: `(${rows})`, params };
}
