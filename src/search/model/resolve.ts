import {
  resolveScriptureCommandQuery,
  type ScriptureCommandContext,
} from "../../core/commands/resolve";
import {
  rankScriptureCommandResults,
  type ScriptureCommandResult,
} from "../../core/commands/scripture-command";
import type { SearchCorrection } from "../../core/search-text/token-matches";
import { getCompiledVocabulary, lowerBound } from "../../core/search-text/vocabulary";
import { type Asking, answerSync } from "../../platform/sqlite/asking";
import { getReadyCoreDatabase } from "../../repositories/pack-reads";
import { getSearchTokenVocabulary } from "../../repositories/verse-search/vocabulary";
import type { VerseHit } from "./hits";
import { holdsPhrase, SHORTEST_PHRASE } from "./literal-score";
import {
  buildSearchPlan,
  planSearch,
  type ScriptureSearchPlan,
  type SearchScopeChoice,
} from "./plan";
import { getNormalizedWordTokens, getQueryWords } from "./tokens";
import { noVerses, searchVerseCommandResults, type VerseSearchOutcome } from "./verse-search";

export const RESULTS_PER_PAGE = 18;
const MOST_FROM_ELSEWHERE = 5;

export interface ScriptureCommandSurfaceQuery extends ScriptureCommandContext {
  readonly query: string;
  readonly scope: SearchScopeChoice;
  /** Of the commands, only those that open a passage. */
  readonly searchOnly?: boolean;
  readonly scriptureResultLimit?: number;
}

export interface ScriptureCommandSurfaceResults {
  readonly commandResults: readonly ScriptureCommandResult[];
  readonly scriptureResults: readonly VerseHit[];
  readonly scriptureResultsHasMore: boolean;
  readonly effectiveScopeBook: string | null;
  readonly explicitBook: string | null;
  readonly normalizedQuery: string;
  readonly resolvedSearchQuery: string;
  readonly searchCorrections: readonly SearchCorrection[];
}

interface SearchedPlan {
  readonly plan: ScriptureSearchPlan;
  readonly outcome: VerseSearchOutcome;
}

/** All that a typed text can lead to. A text search takes several frames: never call it for a key. */
export function resolveScriptureCommandSurfaceResults(
  request: ScriptureCommandSurfaceQuery,
): ScriptureCommandSurfaceResults {
  return answerSync(searchScripture(request));
}

/** The same, for a page that goes on meanwhile. */
export function* searchScripture(
  request: ScriptureCommandSurfaceQuery,
): Asking<ScriptureCommandSurfaceResults> {
  const found = yield* searchAsMeant(request);
  const { plan, outcome } = yield* searchBeyondBook(found, request);
  const commands = resolveScriptureCommandQuery(plan.normalizedQuery, request).filter(
    ({ kind }) => {
      if (request.searchOnly) return kind === "open_passage";
      // Who has found verses was searching, and not beginning a note.
      return outcome.results.length === 0 || (kind !== "search_text" && kind !== "start_note");
    },
  );
  return {
    commandResults: rankScriptureCommandResults([...plan.relativeResults, ...commands]),
    scriptureResults: outcome.results,
    scriptureResultsHasMore: outcome.hasMore,
    effectiveScopeBook: plan.effectiveScopeBook,
    explicitBook: plan.explicitBook,
    normalizedQuery: plan.normalizedQuery,
    resolvedSearchQuery: outcome.resolvedQuery,
    searchCorrections: outcome.corrections,
  };
}

/** Such a query is answered without a search, and so within its key. */
export function isNavigationOnlyQuery(request: ScriptureCommandSurfaceQuery): boolean {
  // A book counts whatever its word before a number, so the vocabulary has no say here.
  return buildSearchPlan(request.query, request.scope, request).navigationOnly;
}

/** "mark of the beast" begins with a book and does not mean it. */
function* searchAsMeant(request: ScriptureCommandSurfaceQuery) {
  const { query, scope } = request;
  const place = buildSearchPlan(query, scope, request);
  if (place.navigationOnly) return { plan: place, outcome: noVerses(place.searchText) };
  const isScriptureWord = yield* getScriptureWords();
  const inBook = yield* follow(buildSearchPlan(query, scope, request, isScriptureWord), request);
  const { hasRemainder, navigationOnly } = inBook.plan;
  if (!hasRemainder || navigationOnly || hasLiteralHit(inBook.outcome)) return inBook;
  const asWords = yield* follow(planSearch(query, scope, request, null), request);
  return hasLiteralHit(asWords.outcome) ? asWords : inBook;
}

/**
 * Who types several words that no verse of the book being read has side by side remembers them from
 * another: the verses with the phrase come first and, where this book has not even the words, the
 * best of the whole Bible.
 */
function* searchBeyondBook(
  found: SearchedPlan,
  request: ScriptureCommandSurfaceQuery,
): Asking<SearchedPlan> {
  const { plan, outcome } = found;
  const isBound = plan.explicitBook !== null || plan.effectiveScopeBook === null;
  const isPhrase = getQueryWords(plan.searchText).length >= SHORTEST_PHRASE;
  if (isBound || !isPhrase || plan.navigationOnly || hasPhrase(outcome)) return found;
  const everywhere = yield* searchVerseCommandResults({
    query: plan.searchText,
    scope: { book: null, chapter: null },
    context: request,
    limit: RESULTS_PER_PAGE,
  });
  const isWanted = hasLiteralHit(outcome)
    ? createPhraseTest(everywhere)
    : ({ searchMatchKind }: VerseHit) => searchMatchKind !== "lemma";
  const best = everywhere.results.filter(isWanted).slice(0, MOST_FROM_ELSEWHERE);
  if (best.length === 0) return found;
  const known = new Set(best.map(({ id }) => id));
  const results = [...best, ...outcome.results.filter(({ id }) => !known.has(id))];
  return { plan, outcome: { ...everywhere, results, hasMore: outcome.hasMore } };
}

function* follow(plan: ScriptureSearchPlan, request: ScriptureCommandSurfaceQuery) {
  if (plan.navigationOnly) return { plan, outcome: noVerses(plan.searchText) };
  const outcome = yield* searchVerseCommandResults({
    query: plan.searchText,
    scope: { book: plan.effectiveScopeBook, chapter: plan.effectiveScopeChapter },
    context: {
      book: plan.explicitBook ?? request.book,
      chapter: plan.effectiveScopeChapter ?? request.chapter,
    },
    limit: request.scriptureResultLimit ?? RESULTS_PER_PAGE,
  });
  return { plan, outcome };
}

function hasLiteralHit({ results }: VerseSearchOutcome): boolean {
  return results.some((hit) => hit.searchMatchKind === "literal");
}

function hasPhrase(outcome: VerseSearchOutcome): boolean {
  return outcome.results.some(createPhraseTest(outcome));
}

function createPhraseTest({ resolvedQuery }: VerseSearchOutcome) {
  const words = getQueryWords(resolvedQuery);
  return ({ searchVerseText }: VerseHit) => holdsPhrase(words, searchVerseText);
}

function* getScriptureWords(): Asking<(word: string) => boolean> {
  const core = getReadyCoreDatabase();
  if (!core) return () => false;
  const { scripture } = yield* getSearchTokenVocabulary(core);
  return (word) => {
    const [token] = getNormalizedWordTokens(word);
    const { sorted } = getCompiledVocabulary(scripture);
    return token !== undefined && sorted[lowerBound(sorted, token)] === token;
  };
}
