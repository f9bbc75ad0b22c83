import type { ThemeEntry } from "../../contracts/theme";
import { getReadyCoreDatabase } from "../pack-reads";
import { type KeyedPayloadRow, parsePayloadsInOrder, selectPayloadsByIds } from "../payloads";
import { distinctTexts, type SqlPart } from "../sql-parts";
import { parseJson } from "../study-query";

export const THEMES_TAG = "themes";

export function getThemeEntrySync(themeId: string): ThemeEntry | null {
  return readThemeEntry({ sql: "theme_id = ?", params: [themeId] });
}

export function getThemeEntryBySlugSync(slug: string): ThemeEntry | null {
  return readThemeEntry({ sql: "slug = ?", params: [slug] });
}

/** The themes with these ids in their order, each once; unknown ones are left out. */
export function resolveThemeEntriesSync(themeIds: readonly string[]): ThemeEntry[] {
  const core = getReadyCoreDatabase();
  const ids = distinctTexts(themeIds);
  if (!core || ids.length === 0) return [];
  const { sql, params } = selectPayloadsByIds("theme_entries", "theme_id", ids);
  return parsePayloadsInOrder(ids, core.allSync<KeyedPayloadRow>(sql, params), THEMES_TAG);
}

function readThemeEntry({ sql, params }: SqlPart): ThemeEntry | null {
  const row = getReadyCoreDatabase()?.firstSync<{ payload_json: string }>(
    `SELECT payload_json FROM theme_entries WHERE ${sql} LIMIT 1`,
    params,
  );
  return parseJson(row?.payload_json, THEMES_TAG);
}
