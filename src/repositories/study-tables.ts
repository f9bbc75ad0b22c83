import type { Database } from "../platform/sqlite/types";
import { createConnectionCache } from "./connection-cache";

const answersOf = createConnectionCache(() => new Map<string, boolean>());

/** Whether a pack has a table that not every pack has. */
export function hasTable(connection: Database, name: string): boolean {
  return hasRow(connection, "SELECT 1 FROM sqlite_master WHERE type = 'table' AND name = ?", [
    name,
  ]);
}

export function hasColumn(connection: Database, table: string, name: string): boolean {
  return hasRow(connection, "SELECT 1 FROM pragma_table_info(?) WHERE name = ?", [table, name]);
}

function hasRow(connection: Database, sql: string, names: readonly string[]): boolean {
  const answers = answersOf(connection);
  const key = names.join(".");
  const known = answers.get(key);
  if (known !== undefined) return known;
  const answer = connection.firstSync(sql, names) !== null;
  answers.set(key, answer);
  return answer;
}
