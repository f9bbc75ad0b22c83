import { appConfiguration, type CorePackConfiguration } from "../../../platform/config";
import { fileSystem } from "../../../platform/files/files";
import type { DownloadProgress } from "../../../platform/net/download";
import { CONTENT_DB_NAME } from "../../databases/registry";
import { getDefaultSQLiteDirectory } from "../pack-files";
import { downloadResumableWithSessionFallback } from "../transfer";
import { createDownloadAnnouncer, type ImportMode } from "./phases";
import { CORE_PACK_ID } from "./shipped-pack";
import { giveUpWhenStalled } from "./stalled-transfer";

// Among the databases, so that the file can be checked where it lies and then takes its place by a
// rename: the library is never stored twice.
const ASSET_DIRECTORY = `${getDefaultSQLiteDirectory()}/bootstrap-assets`;

interface CoreAssetRequest {
  readonly mode: ImportMode;
  /** Takes whatever lies here or in a cache on the way for damaged. */
  readonly fresh: boolean;
  /** Whether people could read on in an earlier library, and should not wait for a dead network. */
  readonly canDoWithout: boolean;
}

/** The shipped library as a file of its own, fetched unless an interrupted start left it whole. */
export async function resolveBundledCoreContentAssetLocalUri(
  pack: CorePackConfiguration,
  { mode, fresh, canDoWithout }: CoreAssetRequest,
): Promise<string> {
  const files = fileSystem.get();
  const file = `${ASSET_DIRECTORY}/${assetName(pack)}`;
  const { exists, size } = await files.info(file);
  if (size === pack.sizeBytes && !fresh) return file;
  if (exists) await files.remove(file).catch(() => {});

  await files.makeDirectory(ASSET_DIRECTORY);
  const download = (onProgress: (event: DownloadProgress) => void) =>
    downloadResumableWithSessionFallback({
      url: new URL(pack.url, appConfiguration.get().origin).href,
      destination: file,
      fresh,
      compressed: true,
      onProgress,
      onForegroundFallback: (error) =>
        console.warn(
          `[content-db:core] background download unavailable for ${CONTENT_DB_NAME}, retrying in the foreground:`,
          error,
        ),
    });
  const announce = createDownloadAnnouncer(mode, pack.sizeBytes);
  await (canDoWithout ? giveUpWhenStalled(download, announce) : download(announce));
  const received = await files.info(file);
  if (received.size !== pack.sizeBytes) {
    throw new Error(
      `Unable to download ${CONTENT_DB_NAME}: expected ${pack.sizeBytes} bytes, got ${received.size}`,
    );
  }
  return file;
}

/** Removes what interrupted downloads of this and earlier builds left. */
export async function removeBundledCoreAssets(): Promise<void> {
  await fileSystem.get().remove(ASSET_DIRECTORY);
}

function assetName({ packVersion, schemaVersion, sha256 }: CorePackConfiguration): string {
  return `${CORE_PACK_ID}-${packVersion}-schema-${schemaVersion}-${sha256.slice(0, 12)}.db`;
}
