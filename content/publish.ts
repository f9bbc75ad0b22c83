import { constants, copyFileSync, mkdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import type { RemoteContentPackManifest } from "../src/contracts/content-pack-manifest";
import type { CorePackConfiguration } from "../src/platform/config";

// Only copies files that the build wrote, so that the app's own build can call it.

const DIST = fileURLToPath(new URL("dist/", import.meta.url));
const STUDY_MANIFEST = "mobile/api/content-packs/study";

/** The library this app is built with; null before the content was built. */
export function readCorePack(): CorePackConfiguration | null {
  return readJson<CorePackConfiguration>("core-pack.json");
}

/** Puts the packs and the study pack's manifest where the app asks for them. */
export function publishContent(appFolder: string): void {
  const core = readCorePack();
  const study = readJson<RemoteContentPackManifest>("study-pack.json");
  if (core === null || study === null) {
    throw new Error("There are no content packs yet: run `npm run content` first.");
  }
  const { downloadUrl } = study.latest.files.db;
  const studyFile = new URL(downloadUrl, `http://app/${STUDY_MANIFEST}`).pathname;
  copy("selvandrine-core.db", join(appFolder, core.url));
  copy("selvandrine-study.db", join(appFolder, studyFile));
  copy("study-pack.json", join(appFolder, STUDY_MANIFEST));
}

function copy(name: string, target: string): void {
  mkdirSync(dirname(target), { recursive: true });
  copyFileSync(join(DIST, name), target, constants.COPYFILE_FICLONE);
}

function readJson<T>(name: string): T | null {
  try {
    return JSON.parse(readFileSync(join(DIST, name), "utf8")) as T;
  } catch {
    return null;
  }
}

const [, script, folder] = process.argv;
if (script !== undefined && import.meta.url === pathToFileURL(script).href) {
  if (folder === undefined) throw new Error("Usage: tsx content/publish.ts FOLDER");
  publishContent(folder);
}
