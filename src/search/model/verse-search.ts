import type { SearchCorrection } from "../../core/search-text/token-matches";
import { getCompiledVocabulary } from "../../core/search-text/vocabulary";
import { type Asking, answerSync } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { getReadyCoreDatabase } from "../../repositories/pack-reads";
import { isMissingSearchIndex } from "../../repositories/verse-search/missing-index";
import { getSearchTokenVocabulary } from "../../repositories/verse-search/vocabulary";
import {
  buildScriptureLaneFallbackQueries,
  resolveTypoTolerantSearchQuery,
  type Spelling,
} from "./corrections";
import { describeVerse, type LiteralHit, type VerseHit } from "./hits";
import type { LaneSearch, VerseSearchRequest } from "./lane";
import { searchLemmaLane } from "./lemma-lane";
import { searchLiteralLane } from "./literal-lane";
import { createLiteralMatcher } from "./literal-score";
import { compareRanked } from "./result-order";
import { searchSharedWords } from "./shared-words";
import { getHighlightTerms, getQueryWords } from "./tokens";

export interface VerseSearchOutcome {
  /** Those with the typed words, then those found through the lexicon. */
  readonly results: readonly VerseHit[];
  readonly hasMore: boolean;
  readonly corrections: readonly SearchCorrection[];
  /** What was searched in the end. */
  readonly resolvedQuery: string;
}

export function* searchVerseCommandResults(
  request: VerseSearchRequest,
): Asking<VerseSearchOutcome> {
  const words = getQueryWords(request.query);
  const nothing = noVerses(words.join(" "));
  const core = getReadyCoreDatabase();
  if (words.length === 0 || !core) return nothing;
  try {
    return yield* searchWords(core, request, words);
  } catch (error) {
    if (isMissingSearchIndex(error)) return nothing;
    throw error;
  }
}

export function searchVerseCommandResultsSync(request: VerseSearchRequest): VerseSearchOutcome {
  return answerSync(searchVerseCommandResults(request));
}

export function noVerses(resolvedQuery: string): VerseSearchOutcome {
  return { results: [], hasMore: false, corrections: [], resolvedQuery };
}

/** Does ahead of time what would hold up the first search. */
export function* prepareVerseSearch(): Asking<void> {
  const core = getReadyCoreDatabase();
  if (!core) return;
  const { all, scripture } = yield* getSearchTokenVocabulary(core);
  getCompiledVocabulary(all);
  getCompiledVocabulary(scripture);
}

function* searchWords(
  core: Database,
  request: VerseSearchRequest,
  words: readonly string[],
): Asking<VerseSearchOutcome> {
  const spelling = yield* resolveTypoTolerantSearchQuery(core, words);
  let outcome = yield* searchSpelling(core, request, spelling);
  if (outcome.results.length === 0) {
    outcome = (yield* searchFallbacks(core, request, spelling)) ?? outcome;
  }
  if (outcome.results.some(({ searchMatchKind }) => searchMatchKind !== "lemma")) return outcome;
  const close = yield* findCloseVerses(core, request, words);
  const known = new Set(close.map(({ id }) => id));
  return { ...outcome, results: [...close, ...outcome.results.filter(({ id }) => !known.has(id))] };
}

function* searchSpelling(
  core: Database,
  request: VerseSearchRequest,
  { words, corrections }: Spelling,
): Asking<VerseSearchOutcome> {
  const query = words.join(" ");
  const matchVerse = createLiteralMatcher(words);
  const search: LaneSearch = { ...request, core, query, words, matchVerse };
  const literal = yield* searchLiteralLane(search);
  const literalIds = new Set(literal.verses.map(({ row }) => row.verseId));
  const lemma = yield* searchLemmaLane(search, literalIds);

  const withWords = [...literal.verses, ...lemma.literalOverlaps].sort(compareRanked);
  const terms = getHighlightTerms(words);
  const literalHits = withWords.slice(0, request.limit).map((verse): LiteralHit => {
    const isClose = literal.isRescued && literalIds.has(verse.row.verseId);
    return {
      ...describeVerse(verse, query),
      searchMatchKind: isClose ? "close" : "literal",
      searchHighlightTerms: isClose ? [] : terms,
    };
  });
  return {
    results: [...literalHits, ...lemma.hits],
    hasMore: literal.hasMore || lemma.hasMore || withWords.length > request.limit,
    corrections,
    resolvedQuery: query,
  };
}

function* findCloseVerses(
  core: Database,
  request: VerseSearchRequest,
  words: readonly string[],
): Asking<LiteralHit[]> {
  const query = words.join(" ");
  const verses = yield* searchSharedWords(core, words, request);
  return verses.map(
    (verse): LiteralHit => ({
      ...describeVerse(verse, query),
      searchMatchKind: "close",
      searchHighlightTerms: getHighlightTerms(verse.shared),
    }),
  );
}

/** The commonest spelling that finds something; of two as common, the one with the better first hit. */
function* searchFallbacks(
  core: Database,
  request: VerseSearchRequest,
  spelling: Spelling,
): Asking<VerseSearchOutcome | null> {
  let best: { outcome: VerseSearchOutcome; frequency: number; score: number } | null = null;
  for (const variant of yield* buildScriptureLaneFallbackQueries(core, spelling)) {
    if (best && variant.documentFrequency < best.frequency) break;
    const outcome = yield* searchSpelling(core, request, variant);
    const [first] = outcome.results;
    if (!first || (best && first.score <= best.score)) continue;
    best = { outcome, frequency: variant.documentFrequency, score: first.score };
  }
  return best?.outcome ?? null;
}
