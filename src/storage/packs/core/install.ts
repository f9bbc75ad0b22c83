import type { CorePackConfiguration } from "../../../platform/config";
import { fileSystem } from "../../../platform/files/files";
import { USER_DB_NAME } from "../../databases/names";
import {
  CONTENT_DB_NAME,
  configureCoreContentDatabaseLocation,
  resetCoreContentDatabaseConnection,
} from "../../databases/registry";
import { ensureUserDatabase } from "../../databases/user-preparation";
import { getActiveContentPack } from "../active-pack";
import { createDefaultSQLiteFile, getDefaultSQLiteDirectory } from "../pack-files";
import { readPackMetadata } from "../validation";
import { removeBundledCoreAssets, resolveBundledCoreContentAssetLocalUri } from "./asset";
import {
  getInstalledBundledCoreAssetFingerprint,
  recordInstalledBundledCoreAssetFingerprint,
} from "./fingerprint";
import { announceImport, announceRepair, announceValidation, type ImportMode } from "./phases";
import {
  CORE_PACK_FILE,
  CORE_PACK_LOCATION,
  getBundledCoreBootstrapAction,
  getShippedCorePack,
} from "./shipped-pack";

/** "earlier": this build's library could not be had, and the one on the device serves on. */
type CoreLibrary = "shipped" | "earlier";

let library: CoreLibrary | null = null;
let installation: Promise<void> | null = null;

/**
 * Puts the library of this build in place, and repairs it once when that fails. One result for the
 * whole process; the next start tries again.
 */
export function ensureCoreContentDatabase(): Promise<void> {
  installation ??= prepareCoreContent().then((prepared) => {
    library = prepared;
  });
  return installation;
}

export function isCoreContentDatabaseReady(): boolean {
  return library !== null;
}

/** Null until the library is ready. */
export function getCoreLibrary(): CoreLibrary | null {
  return library;
}

/** Whether this is no first start: nothing will have to be waited for, most likely. */
export function canBootstrapInBackgroundOnLaunch(): boolean {
  try {
    return hasContent(createDefaultSQLiteFile(USER_DB_NAME)) && hasContent(CORE_PACK_FILE);
  } catch {
    return false;
  }
}

// The names from when all content lay in one database.
export const ensureContentDatabase = ensureCoreContentDatabase;
export const isContentDatabaseReady = isCoreContentDatabaseReady;

async function prepareCoreContent(): Promise<CoreLibrary> {
  const shipped = getShippedCorePack();
  // No library helps when this fails, so it is not followed by a repair.
  await ensureUserDatabase();
  try {
    await installShippedPack(shipped);
    return "shipped";
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    console.warn(
      `[content-db:core] initial import/validate failed, retrying with overwrite: ${reason}`,
    );
    announceRepair(reason);
  }
  try {
    await importBundledCoreContentDatabase(shipped, { mode: "replace", fresh: true });
    return "shipped";
  } catch (error) {
    if (!(await openEarlierLibrary(shipped))) throw error;
    console.warn("[content-db:core] using the library on this device, the new one failed:", error);
    return "earlier";
  }
}

async function installShippedPack(shipped: CorePackConfiguration): Promise<void> {
  const [activePack, fingerprint] = await Promise.all([
    getActiveContentPack("core"),
    getInstalledBundledCoreAssetFingerprint(),
  ]);
  configureCoreContentDatabaseLocation(CORE_PACK_LOCATION);
  const fileExists = hasContent(CORE_PACK_FILE);
  const action = getBundledCoreBootstrapAction({ activePack, fileExists, fingerprint }, shipped);
  if (action === "reuse") {
    console.log(`[content-db:core] using installed bundled core database sha256=${shipped.sha256}`);
    return;
  }
  if (action === "replace") {
    console.log(
      `[content-db:core] replacing stale bundled core database sha256=${activePack?.sha256 ?? "unregistered"} → ${shipped.sha256}`,
    );
  }
  await importBundledCoreContentDatabase(shipped, { mode: action, fresh: false });
}

/** The present file, if any, is replaced in one step and only by one that passed its checks. */
async function importBundledCoreContentDatabase(
  shipped: CorePackConfiguration,
  { mode, fresh }: { readonly mode: ImportMode; readonly fresh: boolean },
): Promise<void> {
  const canDoWithout = await hasReadableLibrary(shipped);
  const asset = await resolveBundledCoreContentAssetLocalUri(shipped, {
    mode,
    fresh,
    canDoWithout,
  });
  announceImport(mode);
  console.log(
    `[content-db:core] importing ${CONTENT_DB_NAME} → ${getDefaultSQLiteDirectory()} (overwrite=${mode === "replace"})`,
  );
  announceValidation(mode);
  await validateBundledCoreContentDatabase(asset, shipped);

  resetCoreContentDatabaseConnection();
  await fileSystem.get().move(asset, CORE_PACK_FILE);
  configureCoreContentDatabaseLocation(CORE_PACK_LOCATION);
  resetCoreContentDatabaseConnection();
  await recordInstalledBundledCoreAssetFingerprint(shipped.sha256);
  await removeBundledCoreAssets().catch(() => {});
}

async function validateBundledCoreContentDatabase(
  file: string,
  shipped: CorePackConfiguration,
): Promise<void> {
  const { schemaVersion, packVersion } = await readPackMetadata(file);
  if (schemaVersion === null) {
    throw new Error("Bundled content pack is missing schema_version metadata");
  }
  if (Number(schemaVersion) !== shipped.schemaVersion) {
    throw new Error(
      `Bundled content schema mismatch: expected ${shipped.schemaVersion}, got ${schemaVersion}`,
    );
  }
  if (packVersion !== shipped.packVersion) {
    throw new Error(
      `Bundled content pack version mismatch: expected ${shipped.packVersion}, got ${packVersion ?? "unknown"}`,
    );
  }
  console.log(
    `[content-db:core] validated ${CONTENT_DB_NAME} schema=${schemaVersion} pack=${packVersion}`,
  );
}

/**
 * After an update of the app without a network or without room, the library it came with last time
 * still opens it, as long as this build can read its tables. It is trusted as at any other start:
 * reading it through for damage takes a phone half a minute.
 */
async function openEarlierLibrary(shipped: CorePackConfiguration): Promise<boolean> {
  if (!(await hasReadableLibrary(shipped))) return false;
  configureCoreContentDatabaseLocation(CORE_PACK_LOCATION);
  return true;
}

async function hasReadableLibrary({ schemaVersion }: CorePackConfiguration): Promise<boolean> {
  if (!hasContent(CORE_PACK_FILE)) return false;
  try {
    const metadata = await readPackMetadata(CORE_PACK_FILE);
    return Number(metadata.schemaVersion) === schemaVersion;
  } catch {
    return false;
  }
}

function hasContent(databaseUri: string): boolean {
  return (fileSystem.get().databaseSizeSync(databaseUri) ?? 0) > 0;
}
