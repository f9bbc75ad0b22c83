import type { ThemeEntry } from "../../contracts/theme";
import { afterCore, getReadyCoreDatabase } from "../pack-reads";
import { distinctTexts, isOneOf, type SqlPart } from "../sql-parts";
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
  const { sql, params } = isOneOf("theme_id", ids);
  const rows = core.allSync<{ theme_id: string; payload_json: string }>(
    `SELECT theme_id, payload_json FROM theme_entries WHERE ${sql}`,
    params,
  );
  const payloads = new Map(rows.map((row) => [row.theme_id, row.payload_json]));
  return ids
    .map((id) => parseJson<ThemeEntry>(payloads.get(id), THEMES_TAG))
    .filter((theme) => theme !== null);
}

export const getThemeEntry = afterCore(getThemeEntrySync);
export const getThemeEntryBySlug = afterCore(getThemeEntryBySlugSync);

function readThemeEntry({ sql, params }: SqlPart): ThemeEntry | null {
  const row = getReadyCoreDatabase()?.firstSync<{ payload_json: string }>(
    `SELECT payload_json FROM theme_entries WHERE ${sql} LIMIT 1`,
    params,
  );
  return parseJson(row?.payload_json, THEMES_TAG);
}
