// Finds the Chromium that the journeys run in: CHROMIUM_PATH, else the best one on PATH.
import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

// It saves a third of the time of a whole browser, and has WebGL 2 all the same.
const PREFERRED = "chromium-headless-shell";
const NAMES = [PREFERRED, "chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

export function ensureChromium() {
  const found = findChromium() ?? installChromium();
  if (found) return found;
  throw new Error(
    `The journeys need Chromium: install ${PREFERRED} or set CHROMIUM_PATH to a browser's program.`,
  );
}

function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? "").split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function installChromium() {
  if (process.getuid?.() !== 0) return undefined;
  console.log("Installing Debian's Chromium for the journeys …");
  aptGet("update");
  // Older releases of Debian have only the whole browser.
  [PREFERRED, "chromium"].some((name) => aptGet("install", "-y", "--no-install-recommends", name));
  return findChromium();
}

function aptGet(...args) {
  const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
  return spawnSync("apt-get", args, { stdio: "ignore", env }).status === 0;
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
