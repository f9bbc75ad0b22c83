import type { Database, SqlParams } from "../platform/sqlite/types";
import { createPlaceholders, escapeLike, parseJson } from "./study-query";

/** A piece of a statement with the values of its marks. */
export interface SqlPart {
  readonly sql: string;
  readonly params: SqlParams;
}

export const NEVER: SqlPart = { sql: "0", params: [] };

/** In UTF-16 units, of up to three bytes each. */
const LONGEST_PATTERN = 16_000;

export function isOneOf(expression: string, values: readonly string[]): SqlPart {
  return { sql: `${expression} IN (${createPlaceholders(values.length)})`, params: values };
}

// `LIKE` itself takes capital and small ASCII letters as equal.

export function containsText(expression: string, text: string): SqlPart {
  return isLike(expression, `%${escapeLike(text)}%`);
}

export function startsWithText(expression: string, text: string): SqlPart {
  return isLike(expression, `${escapeLike(text)}%`);
}

function isLike(expression: string, pattern: string): SqlPart {
  // SQLite fails on patterns of more than 50,000 bytes, such as a sermon pasted into a search field.
  if (pattern.length > LONGEST_PATTERN) return NEVER;
  return { sql: `${expression} LIKE ? ESCAPE '\\'`, params: [pattern] };
}

export function equalsText(expression: string, text: string): SqlPart {
  return { sql: `${expression} = ?`, params: [text] };
}

export function anyOf(conditions: readonly SqlPart[]): SqlPart {
  return {
    sql: `(${conditions.map(({ sql }) => sql).join(" OR ")})`,
    params: conditions.flatMap(({ params }) => params),
  };
}

/** "WHERE …" with all conditions, or nothing when there are none. */
export function where(conditions: readonly SqlPart[]): SqlPart {
  if (conditions.length === 0) return { sql: "", params: [] };
  return {
    sql: `WHERE ${conditions.map(({ sql }) => sql).join(" AND ")}`,
    params: conditions.flatMap(({ params }) => params),
  };
}

/** The number of the first test that holds, counted from 0. */
export function rank(tests: readonly SqlPart[]): SqlPart {
  const cases = tests.map(({ sql }, index) => `WHEN ${sql} THEN ${index}`);
  return {
    sql: `CASE ${cases.join(" ")} ELSE ${tests.length} END`,
    params: tests.flatMap(({ params }) => params),
  };
}

/** Each text once, without the empty ones. */
export function distinctTexts(values: readonly string[] = []): string[] {
  return [...new Set(values)].filter(Boolean);
}

export interface PayloadSelection {
  readonly table: string;
  readonly conditions: readonly SqlPart[];
  readonly orderBy: SqlPart;
  readonly limit: number;
  readonly offset: number;
}

export interface PayloadPage extends PayloadSelection {
  /** Names the family in the warning about a payload that does not parse. */
  readonly tag: string;
}

export interface PayloadRow {
  readonly payload_json: string;
}

/**
 * Sorts row numbers alone and fetches only the payloads of the page: sorting whole articles takes
 * many times as long.
 */
export function selectPayloadPage(selection: PayloadSelection): SqlPart {
  const { table, conditions, orderBy, limit, offset } = selection;
  const filter = where(conditions);
  return {
    sql: `SELECT (SELECT payload_json FROM ${table} WHERE rowid = page.row) AS payload_json
    FROM (
      SELECT rowid AS row FROM ${table} ${filter.sql} ORDER BY ${orderBy.sql} LIMIT ? OFFSET ?
    ) AS page`,
    params: [...filter.params, ...orderBy.params, limit, offset],
  };
}

export function readPayloadPage<T>(connection: Database, { tag, ...selection }: PayloadPage): T[] {
  const { sql, params } = selectPayloadPage(selection);
  return parsePayloads(connection.allSync<PayloadRow>(sql, params), tag);
}

/** The same beside the screen. */
export async function readPayloadPageBeside<T>(
  connection: Database,
  { tag, ...selection }: PayloadPage,
): Promise<T[]> {
  const { sql, params } = selectPayloadPage(selection);
  return parsePayloads(await connection.all<PayloadRow>(sql, params), tag);
}

/** Leaves out what does not parse. */
export function parsePayloads<T>(rows: readonly PayloadRow[], tag: string): T[] {
  return rows.map((row) => parseJson<T>(row.payload_json, tag)).filter((entry) => entry !== null);
}
