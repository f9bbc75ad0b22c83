import {
  constants,
  copyFileSync,
  mkdirSync,
  readFileSync,
  renameSync,
  statSync,
  writeFileSync,
} from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import { gzipSync } from "node:zlib";
import type { RemoteContentPackManifest } from "../src/contracts/content-pack-manifest";
import type { CorePackConfiguration } from "../src/platform/config";

// Only hands on files that the build wrote, so that the app's own build can call it.

/** `CONTENT_PACKS` names another folder with packs, such as small ones for a test. */
const DIST = process.env.CONTENT_PACKS ?? fileURLToPath(new URL("dist/", import.meta.url));
const CORE_FILE = "selvandrine-core.db";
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
  copy(compressOnce(CORE_FILE), join(appFolder, core.url));
  copy("selvandrine-study.db", join(appFolder, studyFile));
  copy("study-pack.json", join(appFolder, STUDY_MANIFEST));
}

/** Takes seconds, so the packed file is kept until there is a new one to pack. */
function compressOnce(name: string): string {
  const packed = `${name}.gz`;
  if (timeOf(packed) < timeOf(name)) {
    const unfinished = join(DIST, `${packed}.${process.pid}`);
    writeFileSync(unfinished, gzipSync(readFileSync(join(DIST, name))));
    renameSync(unfinished, join(DIST, packed));
  }
  return packed;
}

function timeOf(name: string): number {
  return statSync(join(DIST, name), { throwIfNoEntry: false })?.mtimeMs ?? 0;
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
