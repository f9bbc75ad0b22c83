import { getTableColumns, type SQL, sql } from "drizzle-orm";
import { getTableConfig, type SQLiteTable } from "drizzle-orm/sqlite-core";
import type { UserDatabase } from "./registry";

/**
 * Inserts the row, or gives the row of the same key the new values; columns that `row` does not name
 * keep theirs.
 */
export function upsertRow<Table extends SQLiteTable>(
  db: UserDatabase,
  table: Table,
  row: Table["$inferInsert"],
): void {
  const key = getTableConfig(table).columns.find((column) => column.primary);
  if (!key) throw new Error("The table has no key.");
  const columns = getTableColumns(table);
  const set: Record<string, SQL> = {};
  for (const field of Object.keys(row)) {
    const column = columns[field];
    // The values are bound once only: a note may be long.
    if (column && column !== key) set[field] = sql.raw(`excluded.${column.name}`);
  }
  db.insert(table)
    .values(row)
    .onConflictDoUpdate({ target: key, set: set as never })
    .run();
}
