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

async function searchAllLanes(
  { query, limit, offset }: LaneRequest,
  options: DiscoverSearchOptions,
): Promise<SearchResultsPage> {
  await ensureCoreContentDatabase();
  const request: LaneRequest = { query, limit: offset + limit + 1, offset: 0 };
  const lanes = await Promise.all([
    readThemesLane(request, options.themeSourceKinds),
    readWordsLane(request, options.lexiconLanguages),
    readSubjectsLane(request, { filters: options.dictionaryFilters ?? {} }),
    readResourcesLane(request, { ...options, kinds: DEFAULT_RESOURCE_KINDS }),
  ]);
  return mergeLanes(lanes, { query, limit, offset });
}
