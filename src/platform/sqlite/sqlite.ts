import { createServiceSlot } from "../service";
import type { Database, SqliteEngine } from "./types";

export const sqliteEngine = createServiceSlot<SqliteEngine>("database");

/** The folder of databases that are opened without naming one. Locations are compared as text. */
export const DEFAULT_DATABASE_DIRECTORY = "file:///databases";

export function openDatabaseSync(databaseName: string, directory?: string): Database {
  return sqliteEngine.get().openSync(databaseName, directory);
}
