import type { RemoteContentPackManifest } from "../../contracts/content-pack-manifest";
import {
  installLatestContentPack,
  type LatestPackInstallation,
  type PackInstallOptions,
} from "./install-latest";
import type { InstalledContentPack } from "./pack-rows";

const installing = new Set<LatestPackInstallation["kind"]>();

/** Tells a download that is under way from the row that a killed one left behind. */
export function isPackInstallRunning(kind: LatestPackInstallation["kind"]): boolean {
  return installing.has(kind);
}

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
    installing.add(installation.kind);
    running ??= installLatestContentPack(installation, manifest, options).finally(() => {
      running = null;
      installing.delete(installation.kind);
    });
    return running;
  };
}
