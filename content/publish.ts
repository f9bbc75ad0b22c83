import { constants, copyFileSync, mkdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import type { RemoteContentPackManifest } from "../src/contracts/content-pack-manifest";
import type { CorePackConfiguration } from "../src/platform/config";

// Only hands on files that the build wrote, so that the app's own build can call it.

/** `CONTENT_PACKS` names another folder with packs, such as small ones for a test. */
const DIST = process.env.CONTENT_PACKS ?? fileURLToPath(new URL("dist/", import.meta.url));
const NO_PACKS = "There are no content packs yet: run `npm run content` first.";
const MANIFESTS = "mobile/api/content-packs";

/** The library this app is built with; null before the content was built. */
export function readCorePack(): CorePackConfiguration | null {
  return readJson<CorePackConfiguration>("core-pack.json");
}

/** Puts the packs and their manifests where the app asks for them. */
export function publishContent(appFolder: string): void {
  const core = readCorePack();
  if (core === null) throw new Error(NO_PACKS);
  copy("selvandrine-core.db.gz", join(appFolder, core.url));
  publishDownload("study", appFolder);
  publishDownload("map", appFolder);
}

function publishDownload(kind: string, appFolder: string): void {
  const manifest = readJson<RemoteContentPackManifest>(`${kind}-pack.json`);
  if (manifest === null) throw new Error(NO_PACKS);
  const { pathname } = new URL(manifest.latest.downloadUrl, `http://app/${MANIFESTS}/${kind}`);
  copy(`selvandrine-${kind}.db.gz`, join(appFolder, pathname));
  copy(`${kind}-pack.json`, join(appFolder, MANIFESTS, kind));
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
