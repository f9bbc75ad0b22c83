import { isEnglishFunctionWord } from "../../core/search-text/english-words";
import { ensureCoreContentDatabase } from "../../storage/packs/core/install";
import {
  type DictionarySubjectSearchOptions,
  searchDictionarySubjectsPage,
} from "../subjects/subject-search";
import { searchThemeEntries } from "../themes/theme-lists";
import { buildSubjectResult, buildThemeResult } from "./build-results";
import type { LaneRequest } from "./lane-request";
import { readResourcesLane } from "./resources-lane";
import { DEFAULT_RESOURCE_KINDS, type DiscoverSearchOptions } from "./search-options";
import {
  cutPage,
  EMPTY_PAGE,
  mergeLanes,
  type SearchResult,
  type SearchResultsPage,
} from "./search-results";
import { readWordsLane } from "./words-lane";

export type SearchSegment = "all" | "themes" | "words" | "dictionary" | "resources";

const PAGE_SIZE = 50;
const MOST_WORDS_TRIED = 3;

/** Without a query a segment is listed in its own order. */
export async function getSearchResultsPage(
  segment: SearchSegment,
  query: string,
  limit = PAGE_SIZE,
  offset = 0,
  options: DiscoverSearchOptions = {},
): Promise<SearchResultsPage> {
  const request: LaneRequest = { query, limit, offset };
  switch (segment) {
    case "themes":
      return readThemesLane(request, options.themeSourceKinds);
    case "words":
      await ensureCoreContentDatabase();
      return readWordsLane(request, options.lexiconLanguages);
    case "dictionary":
      return readSubjectsLane(request, { filters: options.dictionaryFilters ?? {} });
    case "resources":
      return readResourcesLane(request, {
        ...options,
        kinds: options.resourceKinds ?? DEFAULT_RESOURCE_KINDS,
      });
    case "all":
      return searchAllLanes(request, options);
    default:
      return EMPTY_PAGE;
  }
}

export async function getSearchResults(
  segment: SearchSegment,
  query: string,
  limit = PAGE_SIZE,
  options: DiscoverSearchOptions = {},
): Promise<readonly SearchResult[]> {
  return (await getSearchResultsPage(segment, query, limit, 0, options)).items;
}

/** Waits for the core library. */
export async function readThemesLane(
  { query, limit, offset }: LaneRequest,
  sourceKinds?: readonly string[],
): Promise<SearchResultsPage> {
  const themes = await searchThemeEntries(query, limit + 1, offset, sourceKinds);
  return cutPage(themes.map(buildThemeResult), limit);
}

export async function readSubjectsLane(
  request: LaneRequest,
  selection: Pick<DictionarySubjectSearchOptions, "filters" | "subjectIds">,
): Promise<SearchResultsPage> {
  const { items, hasMore } = await searchDictionarySubjectsPage({ ...selection, ...request });
  return { items: items.map(buildSubjectResult), hasMore };
}

/**
 * Titles and summaries hold a text as it is typed, or not at all. For "David and Goliath", which
 * none holds, its most telling word must do: the one that finds the least.
 */
async function searchAllLanes(
  request: LaneRequest,
  options: DiscoverSearchOptions,
): Promise<SearchResultsPage> {
  await ensureCoreContentDatabase();
  const lanes = await readLanes(request, options);
  if (countRows(lanes) > 0) return mergeLanes(lanes, request);
  const byWord = await Promise.all(
    listTellingWords(request.query).map(async (query) => ({
      query,
      lanes: await readLanes({ ...request, query }, options),
    })),
  );
  const [best] = byWord
    .filter((found) => countRows(found.lanes) > 0)
    .sort((a, b) => countRows(a.lanes) - countRows(b.lanes));
  return best ? mergeLanes(best.lanes, { ...request, query: best.query }) : EMPTY_PAGE;
}

/** Up to a page of each lane, and so the same for every page that is asked for. */
function countRows(lanes: readonly SearchResultsPage[]): number {
  return lanes.reduce((sum, { items }) => sum + Math.min(items.length, PAGE_SIZE), 0);
}

/** The longest first; none when there is only one word. */
function listTellingWords(query: string): string[] {
  const words = query.toLowerCase().match(/[\p{L}\p{M}'’]{3,}/gu) ?? [];
  if (words.length < 2) return [];
  return words
    .filter((word) => !isEnglishFunctionWord(word))
    .map((word) => word.replace(/['’]s?$/, ""))
    .sort((a, b) => b.length - a.length)
    .slice(0, MOST_WORDS_TRIED);
}

function readLanes(
  { query, limit, offset }: LaneRequest,
  options: DiscoverSearchOptions,
): Promise<SearchResultsPage[]> {
  const request: LaneRequest = { query, limit: offset + limit + 1, offset: 0 };
  return Promise.all([
    readThemesLane(request, options.themeSourceKinds),
    readWordsLane(request, options.lexiconLanguages),
    readSubjectsLane(request, { filters: options.dictionaryFilters ?? {} }),
    readResourcesLane(request, { ...options, kinds: DEFAULT_RESOURCE_KINDS }),
  ]);
}
