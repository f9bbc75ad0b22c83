import { eq } from "drizzle-orm";
import type { UserDatabase } from "../databases/registry";
import { getReadyUserDb } from "../databases/user-preparation";
import type { noteFolders, smartFolders } from "../databases/user-schema";
import { notifyRecordsChanged } from "../record-changes";
import { askToKeepData } from "../records/keep-data";
import { createLocalId } from "../records/local-id";
import { nowTimestamp, timestampToIsoString } from "../records/timestamps";

// What folders and smart folders have in common.

type FolderTable = typeof noteFolders | typeof smartFolders;

export interface FolderListing<Folder> {
  readonly folders: Folder[];
  /** How many stored rows were left out. */
  readonly unreadable: number;
}

/** One transaction; `committed` runs before anybody is told of the change. */
export async function writeFolders<Result>(
  write: (db: UserDatabase, now: number) => Result,
  committed?: () => void,
): Promise<Result> {
  const db = await getReadyUserDb();
  askToKeepData();
  const { result } = db.transaction(() => ({ result: write(db, nowTimestamp()) }));
  committed?.();
  notifyRecordsChanged();
  return result;
}

export function newFolderColumns(now: number) {
  return {
    id: createLocalId("folder"),
    userId: null,
    createdAt: now,
    updatedAt: now,
    deletedAt: null,
    originDeviceId: null,
    syncStatus: "local" as const,
  };
}

export function folderTimesFromRow(row: FolderTable["$inferSelect"]) {
  return {
    createdAt: timestampToIsoString(row.createdAt),
    updatedAt: timestampToIsoString(row.updatedAt),
    deletedAt: timestampToIsoString(row.deletedAt),
  };
}

export function writePositions(
  db: UserDatabase,
  table: FolderTable,
  ids: readonly string[],
  updatedAt: number,
): void {
  for (const [position, id] of ids.entries()) {
    db.update(table).set({ position, updatedAt }).where(eq(table.id, id)).run();
  }
}
