import {
  getUnambiguousSearchCorrections,
  resolveLocalSearchQueryTokens,
  type SearchCorrection,
} from "../../core/search-text/token-matches";
import type { Asking } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { countMatchingVerses } from "../../repositories/verse-search/verse-rows";
import { getSearchTokenVocabulary } from "../../repositories/verse-search/vocabulary";
import { buildFtsQuery, toLexiconId } from "./tokens";

/** One way to read the query. */
export interface Spelling {
  readonly words: readonly string[];
  readonly corrections: readonly SearchCorrection[];
}

interface FallbackSpelling extends Spelling {
  /** How many verses have the corrected words, summed. */
  readonly documentFrequency: number;
}

const MAX_FALLBACKS = 8;

/** Mends the words that can only be a slip for one other word. */
export function* resolveTypoTolerantSearchQuery(
  core: Database,
  words: readonly string[],
): Asking<Spelling> {
  const { all } = yield* getSearchTokenVocabulary(core);
  const matches = matchWords(words, all);
  return getUnambiguousSearchCorrections(matches).reduce(correct, { words, corrections: [] });
}

/** Guesses among the words of Scripture, the likeliest first, for a query that found nothing. */
export function* buildScriptureLaneFallbackQueries(
  core: Database,
  spelling: Spelling,
): Asking<FallbackSpelling[]> {
  const unchanged = { ...spelling, documentFrequency: 0 };
  let variants: FallbackSpelling[] = [unchanged];
  const { scripture } = yield* getSearchTokenVocabulary(core);
  for (const { queryToken: originalToken, matches } of matchWords(spelling.words, scripture)) {
    if (matches[0]?.kind !== "typo") continue;
    const guesses: { correction: SearchCorrection; frequency: number }[] = [];
    for (const { token, distance } of matches) {
      const correction = { originalToken, correctedToken: token, distance };
      const match = buildFtsQuery([token], "standard");
      guesses.push({ correction, frequency: yield* countMatchingVerses(core, match) });
    }
    variants = variants
      .flatMap((variant) =>
        guesses.map(({ correction, frequency }) => ({
          ...correct(variant, correction),
          documentFrequency: variant.documentFrequency + frequency,
        })),
      )
      .sort((a, b) => b.documentFrequency - a.documentFrequency)
      .slice(0, MAX_FALLBACKS);
  }
  return variants.filter((variant) => variant !== unchanged);
}

function matchWords(words: readonly string[], vocabulary: readonly string[]) {
  // A number of the lexicon is never a slip for its neighbour.
  const spelt = [...new Set(words)].filter((word) => toLexiconId(word) === null);
  return resolveLocalSearchQueryTokens(spelt, vocabulary);
}

function correct({ words, corrections }: Spelling, correction: SearchCorrection): Spelling {
  const { originalToken, correctedToken } = correction;
  return {
    words: words.map((word) => (word === originalToken ? correctedToken : word)),
    corrections: [...corrections, correction],
  };
}
