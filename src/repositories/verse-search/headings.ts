import { type Asking, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { createConnectionCache } from "../connection-cache";
import { isMissingSearchIndex } from "./missing-index";
import { VERSE_COLUMNS, type VerseRow } from "./verse-rows";

/** A verse with what is printed above it. */
export interface HeadedVerseRow extends VerseRow {
  readonly heading: string;
}

const cacheOf = createConnectionCache<{ verses?: readonly HeadedVerseRow[] }>(() => ({}));

/** All of them in the Bible's order, the same list for as long as the connection lives. */
export function* getHeadedVerses(core: Database): Asking<readonly HeadedVerseRow[]> {
  const cache = cacheOf(core);
  if (cache.verses) return cache.verses;
  const verses = yield* readHeadedVerses(core);
  // Another search may have read them meanwhile.
  cache.verses ??= verses;
  return cache.verses;
}

function* readHeadedVerses(core: Database): Asking<readonly HeadedVerseRow[]> {
  try {
    return yield* ask<HeadedVerseRow>(
      core,
      `SELECT ${VERSE_COLUMNS}, headings.text AS heading FROM verse_headings AS headings
       JOIN verse_search_docs AS docs ON docs.verse_id = headings.verse_id
       ORDER BY docs.book_num, docs.chapter, docs.verse, headings.position`,
    );
  } catch (error) {
    if (isMissingSearchIndex(error)) return [];
    throw error;
  }
}
