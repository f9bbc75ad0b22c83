import { drizzle } from "drizzle-orm/durable-sqlite";
import type { BaseSQLiteDatabase } from "drizzle-orm/sqlite-core";
import { toRecords } from "./rows";
import type { Database, SqlValue } from "./types";

export type TypedDatabase<Schema extends Record<string, unknown>> = BaseSQLiteDatabase<
  "sync",
  void,
  Schema
>;

/** Typed queries over an open database. They run at once, inside `transactionSync` too. */
export function createTypedDatabase<Schema extends Record<string, unknown>>(
  database: Database,
  schema: Schema,
): TypedDatabase<Schema> {
  const client = {
    sql: {
      exec(sql: string, ...params: SqlValue[]) {
        const table = database.tableSync(sql, params);
        const records = toRecords(table);
        return {
          toArray: () => records,
          next: () => ({ value: records[0] }),
          raw: () => ({ toArray: () => table.rows }),
        };
      },
    },
    transactionSync: <T>(body: () => T) => database.transactionSync(body),
  };
  return drizzle(client, { schema });
}
