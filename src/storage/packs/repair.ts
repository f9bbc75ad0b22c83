import { bumpContentPackRevision } from "../../core/state/app-ui";
import { afterDelay } from "../../platform/system/schedule";
import { replaceDamagedLibrary } from "./core/install";
import { recordInstalledBundledPack } from "./core/record";
import { installLatestMapPack } from "./map-installer";
import type { InstalledPackKind } from "./pack-rows";
import { installLatestStudyPack } from "./study-installer";

/** Without a connection the next attempt comes by itself: somebody may be looking at the gap. */
const NEXT_ATTEMPT_MS = 60_000;

const REPAIRS: Readonly<Record<InstalledPackKind, () => Promise<unknown>>> = {
  async core() {
    await replaceDamagedLibrary();
    await recordInstalledBundledPack();
    // Whatever shows a page of the library reads again with the study pack.
    bumpContentPackRevision("study");
  },
  study: () => installLatestStudyPack(null, { force: true }),
  map: () => installLatestMapPack(null, { force: true }),
};

const begun = new Set<InstalledPackKind>();

/**
 * Fetches a damaged pack again, which serves on until then. Once a run: a pack that comes damaged from
 * its server would be fetched for ever.
 */
export function repairContentPack(kind: InstalledPackKind): void {
  if (begun.has(kind)) return;
  begun.add(kind);
  REPAIRS[kind]().catch((error: unknown) => {
    console.warn(`The damaged ${kind} pack could not be fetched again:`, error);
    afterDelay(NEXT_ATTEMPT_MS, () => {
      begun.delete(kind);
      repairContentPack(kind);
    });
  });
}
