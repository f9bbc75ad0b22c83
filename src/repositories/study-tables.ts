import type { Database } from "../platform/sqlite/types";
import { createConnectionCache } from "./connection-cache";

const tablesOf = createConnectionCache(() => new Map<string, boolean>());

/** Whether a pack has a table that not every pack has. */
export function hasTable(connection: Database, name: string): boolean {
  const tables = tablesOf(connection);
  const known = tables.get(name);
  if (known !== undefined) return known;
  const row = connection.firstSync(
    "SELECT 1 FROM sqlite_master WHERE type = 'table' AND name = ?",
    [name],
  );
  tables.set(name, row !== null);
  return row !== null;
}
