import type { ThemeEntry } from "../../contracts/theme";
import { THEME_SUMMARY, THEME_TITLE } from "../../storage/content-schema/expressions";
import { getReadyCoreDatabase, listAfterCore } from "../pack-reads";
import { type PayloadPage, readPayloadPage } from "../payloads";
import {
  anyOf,
  containsText,
  distinctTexts,
  equalsText,
  isOneOf,
  rank,
  type SqlPart,
  startsWithText,
  where,
} from "../sql-parts";
import { THEMES_TAG } from "./theme-entries";

export interface ThemeSourceKindCount {
  readonly kind: string;
  readonly count: number;
}

const PAGE_SIZE = 24;
const DISCOVER_ORDER = "discovery_score DESC, sort_title";

/** The most prominent themes first. Null while the library is not ready, as the lists below. */
export function listDiscoverThemesSync(
  limit = PAGE_SIZE,
  offset = 0,
  sourceKinds: readonly string[] = [],
): ThemeEntry[] | null {
  return readThemePage({
    conditions: fromSources(sourceKinds),
    orderBy: { sql: DISCOVER_ORDER, params: [] },
    limit,
    offset,
  });
}

export function listThemesAlphabeticallySync(limit = PAGE_SIZE, offset = 0): ThemeEntry[] | null {
  return readThemePage({
    conditions: [],
    orderBy: { sql: "sort_title", params: [] },
    limit,
    offset,
  });
}

/** Without a query this is the Discover list. */
export function searchThemeEntriesSync(
  query: string,
  limit = PAGE_SIZE,
  offset = 0,
  sourceKinds: readonly string[] = [],
): ThemeEntry[] | null {
  const text = query.trim().toLowerCase();
  if (!text) return listDiscoverThemesSync(limit, offset, sourceKinds);

  const searched = ["sort_title", "slug", THEME_TITLE, THEME_SUMMARY];
  const closeness = rank([
    equalsText("lower(sort_title)", text),
    equalsText("lower(slug)", text),
    startsWithText("sort_title", text),
    startsWithText("slug", text),
  ]);
  return readThemePage({
    conditions: [
      ...fromSources(sourceKinds),
      anyOf(searched.map((column) => containsText(column, text))),
    ],
    orderBy: { ...closeness, sql: `${closeness.sql}, ${DISCOVER_ORDER}` },
    limit,
    offset,
  });
}

/** 0 while the library is not ready. */
export function countThemesSync(sourceKinds: readonly string[] = []): number {
  const { sql, params } = where(fromSources(sourceKinds));
  const row = getReadyCoreDatabase()?.firstSync<{ count: number }>(
    `SELECT count(*) AS count FROM theme_entries ${sql}`,
    params,
  );
  return row?.count ?? 0;
}

/** How many themes each kind of source has given, the largest first. */
export function countThemeSourceKindsSync(): ThemeSourceKindCount[] {
  return (
    getReadyCoreDatabase()?.allSync<ThemeSourceKindCount>(
      `SELECT sources.value AS kind, count(DISTINCT theme_id) AS count
      FROM theme_entries, json_each(payload_json, '$.sourceKinds') AS sources
      GROUP BY sources.value ORDER BY count DESC, kind`,
    ) ?? []
  );
}

export const listDiscoverThemes = listAfterCore(listDiscoverThemesSync);
export const listThemesAlphabetically = listAfterCore(listThemesAlphabeticallySync);
export const searchThemeEntries = listAfterCore(searchThemeEntriesSync);

function fromSources(sourceKinds: readonly string[]): SqlPart[] {
  const kinds = distinctTexts(sourceKinds);
  if (kinds.length === 0) return [];
  const { sql, params } = isOneOf("value", kinds);
  return [
    {
      sql: `EXISTS (SELECT 1 FROM json_each(payload_json, '$.sourceKinds') WHERE ${sql})`,
      params,
    },
  ];
}

function readThemePage(page: Omit<PayloadPage, "table" | "tag">): ThemeEntry[] | null {
  const core = getReadyCoreDatabase();
  return core && readPayloadPage(core, { ...page, table: "theme_entries", tag: THEMES_TAG });
}
