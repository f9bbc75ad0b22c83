import type { RemoteContentPackManifest } from "../../contracts/content-pack-manifest";
import {
  installLatestContentPack,
  type LatestPackInstallation,
  type PackInstallOptions,
} from "./install-latest";
import type { InstalledContentPack } from "./pack-rows";

/**
 * Installs the latest pack of a kind, one install at a time: a call during an install gets the
 * result of that one, whatever it asked for itself.
 */
export function createLatestPackInstaller(installation: LatestPackInstallation) {
  let running: Promise<InstalledContentPack | null> | null = null;

  return (
    manifest: RemoteContentPackManifest | null = null,
    options: PackInstallOptions = {},
  ): Promise<InstalledContentPack | null> => {
    running ??= installLatestContentPack(installation, manifest, options).finally(() => {
      running = null;
    });
    return running;
  };
}
