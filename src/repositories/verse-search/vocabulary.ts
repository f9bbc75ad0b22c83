import type { Database } from "../../platform/sqlite/types";
import { createConnectionCache } from "../connection-cache";
import { withoutSearchIndex } from "./missing-index";

export interface SearchTokenVocabulary {
  /** Also the words of the lexicon. */
  readonly all: readonly string[];
  /** The words that stand in a verse. */
  readonly scripture: readonly string[];
}

const cacheOf = createConnectionCache<{ vocabulary?: SearchTokenVocabulary }>(() => ({}));

/** The same lists for as long as the connection lives, so that they are compiled once. */
export function getSearchTokenVocabulary(core: Database): SearchTokenVocabulary {
  const cache = cacheOf(core);
  cache.vocabulary ??= withoutSearchIndex(() => readVocabulary(core), { all: [], scripture: [] });
  return cache.vocabulary;
}

function readVocabulary(core: Database): SearchTokenVocabulary {
  // One text for each lane: seventy thousand rows take six times as long.
  const rows = core.allSync<{ lane: string; tokens: string }>(
    "SELECT lane, group_concat(token, ' ') AS tokens FROM search_token_vocabulary GROUP BY lane",
  );
  const lanes = new Map(rows.map(({ lane, tokens }) => [lane, tokens.split(" ")]));
  return {
    all: [...new Set([...lanes.values()].flat())],
    scripture: lanes.get("scripture") ?? [],
  };
}
