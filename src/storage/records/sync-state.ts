import { eq } from "drizzle-orm";
import type { UserDatabase } from "../databases/registry";
import { upsertRow } from "../databases/upsert";
import { syncState } from "../databases/user-schema";
import { nowTimestamp } from "./timestamps";

// Small facts that the app itself remembers about the user database, by key.

export function readSyncState(db: UserDatabase, key: string): string | null {
  return db.select().from(syncState).where(eq(syncState.key, key)).get()?.value ?? null;
}

export function writeSyncState(db: UserDatabase, key: string, value: string): void {
  upsertRow(db, syncState, { key, value, updatedAt: nowTimestamp() });
}

export function deleteSyncState(db: UserDatabase, key: string): void {
  db.delete(syncState).where(eq(syncState.key, key)).run();
}
