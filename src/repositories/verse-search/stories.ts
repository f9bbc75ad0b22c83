import { type Asking, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { getStudyContentSQLiteDatabaseOrNull } from "../../storage/databases/registry";
import { createConnectionCache } from "../connection-cache";
import { isMissingTableError } from "../study-query";

/** An event or a theme, as the library tells of it. */
export interface Story {
  readonly title: string;
  readonly summary: string;
  /** Where its passages begin: "bsb:Exod.2.1", with spaces between. */
  readonly verseIds: string;
}

interface Stories {
  /** None before the study pack has arrived. */
  readonly events: readonly Story[];
  /** By their titles alone, the most prominent first. */
  readonly themes: readonly Story[];
}

const EVENTS = selectStories("summary", "keyPassages", "entity_entries WHERE family = 'event' AND");
const THEMES = `${selectStories("", "featuredPassages", "theme_entries WHERE")}
  ORDER BY discovery_score DESC, sort_title`;

const cacheOf = createConnectionCache<{ stories?: readonly Story[] }>(() => ({}));

/** The same lists for as long as their connections live. */
export function* getStories(core: Database): Asking<Stories> {
  const study = getStudyContentSQLiteDatabaseOrNull();
  return {
    events: study ? yield* readOnce(study, EVENTS) : [],
    themes: yield* readOnce(core, THEMES),
  };
}

function* readOnce(database: Database, sql: string): Asking<readonly Story[]> {
  const cache = cacheOf(database);
  if (cache.stories) return cache.stories;
  const stories = yield* readStories(database, sql);
  // Another search may have read them meanwhile.
  cache.stories ??= stories;
  return cache.stories;
}

function* readStories(database: Database, sql: string): Asking<readonly Story[]> {
  try {
    return yield* ask<Story>(database, sql);
  } catch (error) {
    if (isMissingTableError(error)) return [];
    throw error;
  }
}

function selectStories(summary: string, passages: string, from: string): string {
  const field = (name: string) => `coalesce(json_extract(payload_json, '$.${name}'), '')`;
  return `SELECT ${field("title")} AS title, ${(summary && field(summary)) || "''"} AS summary,
      (SELECT coalesce(group_concat('bsb:' || json_extract(value, '$.osisStart'), ' '), '')
       FROM json_each(payload_json, '$.${passages}')) AS verseIds
    FROM ${from} json_valid(payload_json)`;
}
