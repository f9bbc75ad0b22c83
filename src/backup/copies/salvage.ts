import { getTableName } from "drizzle-orm";
import type { SqlParams } from "../../platform/sqlite/types";
import { getUserSQLiteDatabase } from "../../storage/databases/registry";
import { LATER_COLUMNS } from "../../storage/databases/user-schema";
import {
  ARCHIVE_TABLES,
  type ArchiveLibrary,
  type ArchiveRow,
  buildLibrary,
  getArchiveColumns,
  LIBRARY_BACKUP_VERSION,
  TABLE_NAMES,
  type TableName,
} from "../model/archive-tables";
import { EMPTY_LIBRARY, keepSoundRows, mendLinks } from "../model/mended-library";
import type { CheckpointReason, RecoveryCheckpoint } from "../model/retention";
import { createSalvagedDatabase } from "./archive-data";
import { writeCheckpoint } from "./checkpoints";
import { addUnsavedNotes } from "./unsaved-rows";

/** More rows than a library has, and few enough to look for their end by halves. */
const MOST_ROWS = 2 ** 20;
/** What is looked for one by one at the most before the end of a small table. */
const LEAST_ROWS = 2 ** 9;

/** What can still be read of a damaged library, as a sound copy; null when nothing can. */
export async function salvageLibrary(
  reason: CheckpointReason,
  createdAt: number,
): Promise<RecoveryCheckpoint | null> {
  // Words that the damaged file refused lie beside it, and need nothing of it.
  for (const read of [readDamagedLibrary, async () => mendLinks(addUnsavedNotes(EMPTY_LIBRARY))]) {
    try {
      const library = await read();
      if (library.notes.length + library.annotations.length === 0) continue;
      return await writeCheckpoint(reason, createdAt, (target) =>
        createSalvagedDatabase(target, library),
      );
    } catch (error) {
      console.warn("[library-backup] the damaged library could not be salvaged:", error);
    }
  }
  return null;
}

/** Every record that can still be read, whatever is wrong around it, and what lies beside the file. */
export async function readDamagedLibrary(): Promise<ArchiveLibrary> {
  const rows = new Map<TableName, readonly ArchiveRow[]>();
  // Lets SQLite read tables beside others whose description is damaged, and a file that was cut off.
  await readOrNull("PRAGMA writable_schema = ON");
  for (const name of TABLE_NAMES) rows.set(name, keepSoundRows(name, await readTable(name)));
  await readOrNull("PRAGMA writable_schema = OFF");
  return mendLinks(addUnsavedNotes(buildLibrary((name) => rows.get(name) ?? [])));
}

async function readTable(name: TableName): Promise<ArchiveRow[]> {
  const { table } = ARCHIVE_TABLES[name];
  const select = `SELECT ${await listColumns(name)} FROM ${table} WHERE rowid BETWEEN ? AND ?`;
  const readRange = async (first: number, last: number): Promise<ArchiveRow[]> => {
    const rows = await readOrNull(select, [first, last]);
    if (rows || first >= last) return rows ?? [];
    // Around the damaged page, which only a read that needs it meets.
    const middle = Math.floor((first + last) / 2);
    return [...(await readRange(first, middle)), ...(await readRange(middle + 1, last))];
  };
  const isKnown = (await readOrNull(select, [1, 0])) !== null;
  return isKnown ? readRange(1, await findLastRow(table)) : [];
}

/** What a file of an earlier release lacks has its first value: damaged, it could not be brought up. */
async function listColumns(name: TableName): Promise<string> {
  const { table } = ARCHIVE_TABLES[name];
  const present = await readOrNull("SELECT name FROM pragma_table_info(?)", [table]);
  const lacking = LATER_COLUMNS.filter(
    (column) =>
      getTableName(column.table) === table && !present?.some((known) => known.name === column.name),
  );
  const firstValues = new Map(
    lacking.map((column) => [column.name, column.default ? `'${column.default}'` : "NULL"]),
  );
  return Object.keys(getArchiveColumns(name, LIBRARY_BACKUP_VERSION))
    .map((column) => `${firstValues.get(column) ?? column} AS ${column}`)
    .join(", ");
}

/** Exact for a table whose end can be read, else beyond that end. */
async function findLastRow(table: string): Promise<number> {
  const select = `SELECT rowid AS last FROM ${table} WHERE rowid <= ? ORDER BY rowid DESC LIMIT 1`;
  for (let bound = MOST_ROWS; bound >= LEAST_ROWS; bound /= 2) {
    const rows = await readOrNull(select, [bound]);
    if (rows) return bound === MOST_ROWS ? Number(rows[0]?.last ?? 0) : 2 * bound;
  }
  return 2 * LEAST_ROWS;
}

/** Null when what it takes is damaged. */
async function readOrNull(sql: string, params: SqlParams = []): Promise<ArchiveRow[] | null> {
  try {
    return await getUserSQLiteDatabase().all<ArchiveRow>(sql, params);
  } catch {
    return null;
  }
}
