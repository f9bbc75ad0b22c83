import type { Database } from "../../platform/sqlite/types";
import { RESOURCE_BOOK } from "../../storage/content-schema/expressions";
import { createConnectionCache } from "../connection-cache";
import { readStudyPack } from "../pack-reads";
import {
  DEFAULT_RESOURCE_KINDS,
  LEXICON_LANGUAGE_PREFIXES,
  RESOURCE_TESTAMENT_OSIS,
} from "./search-options";

export interface LexiconLanguageCount {
  readonly language: string;
  readonly count: number;
}

export interface ResourceTestamentCount {
  readonly testament: string;
  readonly count: number;
}

/** Resources of one kind about one book; null for those about none. */
interface ResourceGroup {
  readonly kind: string;
  readonly book: string | null;
  readonly count: number;
}

// A pack does not change, and its figures are asked for with every key typed in Discover.
const countsOf = createConnectionCache(
  (): { resources?: readonly ResourceGroup[]; languages?: readonly LexiconLanguageCount[] } => ({}),
);

export function countLexiconLanguagesSync(): readonly LexiconLanguageCount[] {
  return readStudyPack(
    countLexiconLanguages,
    [],
    "[search] study pack is missing the lexicon table the drawer counts",
  );
}

export function countResourceTestamentsSync(): readonly ResourceTestamentCount[] {
  return readStudyPack(
    (study) => countResourceTestaments(study, DEFAULT_RESOURCE_KINDS),
    [],
    "[search] study pack is missing the resource table the drawer counts",
  );
}

export function countLexiconLanguages(study: Database): readonly LexiconLanguageCount[] {
  const counts = countsOf(study);
  counts.languages ??= [...LEXICON_LANGUAGE_PREFIXES].map(([language, prefix]) => {
    const row = study.firstSync<{ count: number }>(
      "SELECT count(*) AS count FROM lexicon_entries WHERE lexicon_id LIKE ?",
      [`${prefix}%`],
    );
    return { language, count: row?.count ?? 0 };
  });
  return counts.languages;
}

export function countResourceTestaments(
  study: Database,
  kinds: readonly string[],
): ResourceTestamentCount[] {
  return [...RESOURCE_TESTAMENT_OSIS].map(([testament, books]) => ({
    testament,
    count: countResources(study, kinds, books),
  }));
}

/** Without books it does not matter what a resource is about. */
export function countResources(
  study: Database,
  kinds: readonly string[],
  books: readonly string[] | null,
): number {
  const counts = countsOf(study);
  counts.resources ??= readResourceGroups(study);
  return counts.resources
    .filter(({ kind }) => kinds.includes(kind))
    .filter(({ book }) => books === null || (book !== null && books.includes(book)))
    .reduce((sum, { count }) => sum + count, 0);
}

function readResourceGroups(study: Database): ResourceGroup[] {
  return study.allSync<ResourceGroup>(
    `SELECT resource_kind AS kind, ${RESOURCE_BOOK} AS book, count(*) AS count
    FROM resource_entries GROUP BY resource_kind, ${RESOURCE_BOOK}`,
  );
}
