import { getReadyUserDb } from "../../databases/user-preparation";
import { readSyncState, writeSyncState } from "../../records/sync-state";

export const FINGERPRINT_KEY = "content:core:bundled-asset-sha256";

export async function getInstalledBundledCoreAssetFingerprint(): Promise<string | null> {
  return readSyncState(await getReadyUserDb(), FINGERPRINT_KEY);
}

export async function recordInstalledBundledCoreAssetFingerprint(sha256: string): Promise<void> {
  writeSyncState(await getReadyUserDb(), FINGERPRINT_KEY, sha256);
}
