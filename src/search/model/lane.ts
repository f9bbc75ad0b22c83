import type { ChapterLocation } from "../../core/books";
import type { SearchCorrection } from "../../core/search-text/token-matches";
import type { Database } from "../../platform/sqlite/types";
import type { SearchScope } from "../../repositories/verse-search/verse-rows";
import type { Spelling } from "./corrections";
import type { VerseHit } from "./hits";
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

export interface VerseSearchOutcome {
  /** Those with the typed words, then those found through the lexicon. */
  readonly results: readonly VerseHit[];
  readonly hasMore: boolean;
  readonly corrections: readonly SearchCorrection[];
  /** What was searched in the end. */
  readonly resolvedQuery: string;
}

/** A request in the words that stand for it by now. */
export interface TextSearch extends VerseSearchRequest, Spelling {
  readonly core: Database;
}

/** One search for one spelling of the query, as both lanes see it. */
export interface LaneSearch extends TextSearch {
  readonly matchVerse: LiteralMatcher;
  readonly mode: MatchMode;
  /** Of several, so many must stand in a verse for the lexicon to tell of it. */
  readonly leastTokens: number;
}
