import { dedupeByKey } from "../../core/group";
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
import { searchHeadedPassages, searchHeadings } from "./headed-verses";
import { describeVerse, type LiteralHit, type VerseHit } from "./hits";
import type { LaneSearch, VerseSearchRequest } from "./lane";
import { searchLemmaLane } from "./lemma-lane";
import { searchLiteralLane } from "./literal-lane";
import { createLiteralMatcher, createPhraseTest } from "./literal-score";
import { compareRanked, rankVerse } from "./result-order";
import { searchAnyWord, searchSharedWords } from "./shared-words";
import { getHighlightTerms, getQueryWords, type MatchMode } from "./tokens";
import { readUsualWords } from "./usual-words";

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

/**
 * Whatever the text has of the words, then what else they may have meant. Each later way is tried only
 * where those before it have found nothing.
 */
function* searchWords(
  core: Database,
  request: VerseSearchRequest,
  typed: readonly string[],
): Asking<VerseSearchOutcome> {
  const words = yield* readUsualWords(core, typed);
  const spelling = yield* resolveTypoTolerantSearchQuery(core, words);
  const exact = yield* searchSpelling(core, request, spelling, "standard");
  const found =
    exact.results.length > 0 ? exact : ((yield* searchFallbacks(core, request, spelling)) ?? exact);
  const named = yield* findNamedVerses(core, request, found);
  const isText = found.results.some(({ searchMatchKind }) => searchMatchKind !== "lemma");
  const close = isText ? [] : yield* findCloseVerses(core, request, words);
  const outcome = addClose(found, [...named, ...close]);
  if (outcome.results.length > 0) return outcome;
  const rescued = yield* searchSpelling(core, request, spelling, "rescue");
  if (rescued.results.length > 0 || !request.takesAnyWord) return rescued;
  return addClose(exact, yield* findCloseVerses(core, request, words, "any word"));
}

/** After the verses that hold the whole phrase. */
function addClose(outcome: VerseSearchOutcome, close: readonly LiteralHit[]): VerseSearchOutcome {
  if (close.length === 0) return outcome;
  const isPhrase = createPhraseTest(getQueryWords(outcome.resolvedQuery));
  const holdsPhrase = (hit: VerseHit) =>
    hit.searchMatchKind === "literal" && isPhrase(hit.searchVerseText);
  const phrases = outcome.results.filter(holdsPhrase);
  const others = outcome.results.filter((hit) => !holdsPhrase(hit));
  return { ...outcome, results: dedupeByKey([...phrases, ...close, ...others], ({ id }) => id) };
}

function* searchSpelling(
  core: Database,
  request: VerseSearchRequest,
  { words, corrections }: Spelling,
  mode: MatchMode,
): Asking<VerseSearchOutcome> {
  const query = words.join(" ");
  const matchVerse = createLiteralMatcher(words);
  const search: LaneSearch = { ...request, core, query, words, matchVerse, mode };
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

/** What a whole phrase has found needs no passage that only has its words. */
function* findNamedVerses(
  core: Database,
  { scope, context }: VerseSearchRequest,
  { results, resolvedQuery }: VerseSearchOutcome,
): Asking<LiteralHit[]> {
  const words = getQueryWords(resolvedQuery);
  // "Beatitudes" is a word of headings alone.
  let verses = yield* searchHeadings(core, words, scope, results.length > 0 ? undefined : 1);
  const isPhrase = createPhraseTest(words);
  if (verses.length === 0 && !results.some((hit) => isPhrase(hit.searchVerseText))) {
    verses = yield* searchHeadedPassages(core, words, scope);
  }
  return verses.map(
    (row): LiteralHit => ({
      ...describeVerse(rankVerse(row, context, 0, 0), resolvedQuery),
      searchMatchKind: "close",
      searchHighlightTerms: [],
      searchHeading: row.heading,
    }),
  );
}

function* findCloseVerses(
  core: Database,
  request: VerseSearchRequest,
  words: readonly string[],
  least: "shared words" | "any word" = "shared words",
): Asking<LiteralHit[]> {
  const search = least === "any word" ? searchAnyWord : searchSharedWords;
  const verses = yield* search(core, words, request);
  return verses.map(
    (verse): LiteralHit => ({
      ...describeVerse(verse, words.join(" ")),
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
    const outcome = yield* searchSpelling(core, request, variant, "standard");
    const [first] = outcome.results;
    if (!first || (best && first.score <= best.score)) continue;
    best = { outcome, frequency: variant.documentFrequency, score: first.score };
  }
  return best?.outcome ?? null;
}
