import { dedupeByKey } from "../../core/group";
import { writePlainly } from "../../core/search-text/plain-english";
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
import {
  ALL_VERSES,
  type SharedWordsVerse,
  searchAnyWord,
  searchSharedWords,
} from "./shared-words";
import { getHighlightTerms, getQueryWords, type MatchMode } from "./tokens";
import { readUsualWords } from "./usual-words";

/** A word of so few tells more than what the lexicon has on the others. */
const FEW_VERSES = 10;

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
  const words = getQueryWords(writePlainly(request.query));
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

/** Whatever the text has of the words and, where that is little, what else they may have meant. */
function* searchWords(
  core: Database,
  request: VerseSearchRequest,
  typed: readonly string[],
): Asking<VerseSearchOutcome> {
  const words = yield* readUsualWords(core, typed);
  const spelling = yield* resolveTypoTolerantSearchQuery(core, words);
  const exact = yield* searchSpelling(core, request, spelling);
  const found =
    exact.results.length > 0 ? exact : ((yield* searchFallbacks(core, request, spelling)) ?? exact);
  const named = yield* findNamedVerses(core, request, found);
  const shared = isLexiconAlone(found) ? yield* searchSharedWords(core, words, request) : [];
  const outcome = addClose(found, [...named, ...describeShared(shared, words)]);
  return isLexiconAlone(outcome) ? yield* guess(core, request, spelling, outcome) : outcome;
}

/** The last resorts: one of several words, the lexicon for each of them, and only then their beginnings. */
function* guess(
  core: Database,
  request: VerseSearchRequest,
  spelling: Spelling,
  found: VerseSearchOutcome,
): Asking<VerseSearchOutcome> {
  const { words } = spelling;
  const isFound = found.results.length > 0;
  if (request.takesAnyWord && words.length > 1) {
    const any = yield* searchAnyWord(core, words, request, isFound ? FEW_VERSES : ALL_VERSES);
    if (any.length > 0) return addClose(found, describeShared(any, words));
    const each = isFound ? found : yield* searchSpelling(core, request, spelling, "standard", 1);
    if (each.results.length > 0) return each;
  }
  return isFound ? found : yield* searchSpelling(core, request, spelling, "rescue");
}

function isLexiconAlone({ results }: VerseSearchOutcome): boolean {
  return results.every(({ searchMatchKind }) => searchMatchKind === "lemma");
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
  mode: MatchMode = "standard",
  leastTokens = 2,
): Asking<VerseSearchOutcome> {
  const query = words.join(" ");
  const matchVerse = createLiteralMatcher(words);
  const search: LaneSearch = { ...request, core, query, words, matchVerse, mode, leastTokens };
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
  { scope, storyScope, context }: VerseSearchRequest,
  { results, resolvedQuery }: VerseSearchOutcome,
): Asking<LiteralHit[]> {
  const words = getQueryWords(resolvedQuery);
  let verses = yield* searchHeadings(core, words, scope);
  if (verses.length === 0) verses = yield* searchHeadings(core, words, storyScope);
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

function describeShared(
  verses: readonly SharedWordsVerse[],
  words: readonly string[],
): LiteralHit[] {
  return verses.map((verse) => ({
    ...describeVerse(verse, words.join(" ")),
    searchMatchKind: "close",
    searchHighlightTerms: getHighlightTerms(verse.shared),
  }));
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
