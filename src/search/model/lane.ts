import type { ChapterLocation } from "../../core/books";
import type { Database } from "../../platform/sqlite/types";
import type { SearchScope } from "../../repositories/verse-search/verse-rows";
import type { LiteralMatcher } from "./literal-score";
import type { MatchMode } from "./tokens";

export interface VerseSearchRequest {
  readonly query: string;
  readonly scope: SearchScope;
  /** Where stories are looked for by their names when `scope` has none. */
  readonly storyScope: SearchScope;
  /** Verses near this chapter come first. */
  readonly context: ChapterLocation;
  /** For each of the two lanes. */
  readonly limit: number;
  /** Where one word of several is found, and nothing else. */
  readonly takesAnyWord: boolean;
}

/** One search for one spelling of the query, as both lanes see it. */
export interface LaneSearch extends VerseSearchRequest {
  readonly core: Database;
  readonly words: readonly string[];
  readonly matchVerse: LiteralMatcher;
  readonly mode: MatchMode;
  /** Of several, so many must stand in a verse for the lexicon to tell of it. */
  readonly leastTokens: number;
}
