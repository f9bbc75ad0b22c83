import type { Database } from "../../platform/sqlite/types";
import { getUserSQLiteDatabase } from "../../storage/databases/registry";
import { hasSoundValues } from "../model/archive-checks";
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
import type { CheckpointReason, RecoveryCheckpoint } from "../model/retention";
import { createLibraryDatabase } from "./archive-data";
import { isDamaged, writeCheckpoint } from "./checkpoints";
import { addUnsavedWords } from "./unsaved-rows";

/** What can still be read of a damaged library, as a sound copy; null when nothing can. */
export async function salvageLibrary(
  reason: CheckpointReason,
  createdAt: number,
): Promise<RecoveryCheckpoint | null> {
  const library = addUnsavedWords(await readWhatIsLeft());
  if (library.notes.length + library.annotations.length === 0) return null;
  const archive = { library, version: LIBRARY_BACKUP_VERSION } as const;
  return writeCheckpoint(reason, createdAt, (target) => createLibraryDatabase(target, archive));
}

async function readWhatIsLeft(): Promise<ArchiveLibrary> {
  const rows = new Map<TableName, readonly ArchiveRow[]>();
  for (const name of TABLE_NAMES) {
    const left = await orNone(() => readTable(getUserSQLiteDatabase(), name));
    rows.set(
      name,
      left.filter((row) => hasSoundValues(name, row)),
    );
  }
  return buildLibrary((name) => rows.get(name) ?? []);
}

async function readTable(database: Database, name: TableName): Promise<ArchiveRow[]> {
  const { table, identity } = ARCHIVE_TABLES[name];
  const columns = Object.keys(getArchiveColumns(name, LIBRARY_BACKUP_VERSION));
  const select = `SELECT ${columns.join(", ")} FROM ${table}`;
  const all = await orNone(() => database.all<ArchiveRow>(select));
  if (all.length > 0) return all;
  // The index names them all, also those behind the damaged page.
  const ids = await database.all<{ id: string }>(`SELECT ${identity} AS id FROM ${table}`);
  const rows: ArchiveRow[] = [];
  for (const { id } of ids) {
    const read = () => database.all<ArchiveRow>(`${select} WHERE ${identity} = ?`, [id]);
    rows.push(...(await orNone(read)));
  }
  return rows;
}

async function orNone<Row>(read: () => Promise<Row[]>): Promise<Row[]> {
  try {
    return await read();
  } catch (error) {
    if (isDamaged(error)) return [];
    throw error;
  }
}
