import { type Asking, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { createConnectionCache } from "../connection-cache";
import { isMissingSearchIndex } from "./missing-index";

export interface SearchTokenVocabulary {
  /** Also the words of the lexicon. */
  readonly all: readonly string[];
  /** The words that stand in a verse. */
  readonly scripture: readonly string[];
}

const cacheOf = createConnectionCache<{ vocabulary?: SearchTokenVocabulary }>(() => ({}));

/** The same lists for as long as the connection lives, so that they are compiled once. */
export function* getSearchTokenVocabulary(core: Database): Asking<SearchTokenVocabulary> {
  const cache = cacheOf(core);
  if (cache.vocabulary) return cache.vocabulary;
  const vocabulary = yield* readVocabulary(core);
  // Another search may have read it meanwhile.
  cache.vocabulary ??= vocabulary;
  return cache.vocabulary;
}

function* readVocabulary(core: Database): Asking<SearchTokenVocabulary> {
  // One text for each lane: seventy thousand rows take six times as long.
  const lanes = new Map<string, string[]>();
  try {
    const rows = yield* ask<{ lane: string; tokens: string }>(
      core,
      "SELECT lane, group_concat(token, ' ') AS tokens FROM search_token_vocabulary GROUP BY lane",
    );
    for (const { lane, tokens } of rows) lanes.set(lane, tokens.split(" "));
  } catch (error) {
    if (!isMissingSearchIndex(error)) throw error;
  }
  return {
    all: [...new Set([...lanes.values()].flat())],
    scripture: lanes.get("scripture") ?? [],
  };
}
