import { getReadyUserDb, getReadyUserSQLiteDatabase } from "../../databases/user-preparation";
import { syncState } from "../../databases/user-schema";
import { nowTimestamp } from "../../records/timestamps";

const FINGERPRINT_KEY = "content:core:bundled-asset-sha256";

export async function getInstalledBundledCoreAssetFingerprint(): Promise<string | null> {
  const connection = await getReadyUserSQLiteDatabase();
  const row = await connection.first<{ value: string | null }>(
    "SELECT value FROM sync_state WHERE key = ?",
    [FINGERPRINT_KEY],
  );
  return row?.value ?? null;
}

export async function recordInstalledBundledCoreAssetFingerprint(sha256: string): Promise<void> {
  const db = await getReadyUserDb();
  const change = { value: sha256, updatedAt: nowTimestamp() };
  db.insert(syncState)
    .values({ key: FINGERPRINT_KEY, ...change })
    .onConflictDoUpdate({ target: syncState.key, set: change })
    .run();
}
