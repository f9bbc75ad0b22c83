// What a fresh clone lacks before anything can run.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { describeThinLibrary, isLibraryCurrent } from "./library.mjs";

export const ROOT = fileURLToPath(new URL("..", import.meta.url));

export function run(command, args, env = {}) {
  const result = spawnSync(command, args, {
    cwd: ROOT,
    stdio: "inherit",
    env: { ...process.env, ...env, PATH: `${join(ROOT, "node_modules/.bin")}:${process.env.PATH}` },
  });
  return result.status === 0;
}

export function installPackages() {
  const stamp = join(ROOT, "node_modules/.installed-lock");
  const lock = readFileSync(join(ROOT, "package-lock.json"), "utf8");
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === lock) return;
  console.log("Installing packages …");
  if (!run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"])) {
    throw new Error("The packages could not be installed; npm says why above.");
  }
  writeFileSync(stamp, lock);
}

export const CORE_PACK = join(ROOT, "content/dist/selvandrine-core.db");

export function buildLibraryIfOutdated() {
  const isCurrent = existsSync(CORE_PACK) && isLibraryCurrent(ROOT);
  if (!isCurrent && !run("npm", ["run", "--silent", "content"])) {
    throw new Error("The library could not be built; the lines above say why.");
  }
  const lack = describeThinLibrary(ROOT);
  if (lack) console.log(lack);
}
