export interface LaneRequest {
  readonly query: string;
  readonly limit: number;
  readonly offset: number;
}

export const SEARCH_TAG = "search";
export const MISSING_SEARCH_TABLES =
  "[search] study pack is missing expected search tables; returning no results";
