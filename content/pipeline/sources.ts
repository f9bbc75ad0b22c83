import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Sources, SourceText } from "./types";

/**
 * Reads each file from the first of the folders that has it. Paths that begin with "npm/" are files
 * of installed packages.
 */
export function openSources(folders: readonly string[], packages: string): Sources {
  const read = new Map<string, SourceText | null>();
  const load = (path: string): SourceText | null => {
    const places = path.startsWith("npm/")
      ? [join(packages, path.slice(4))]
      : folders.map((folder) => join(folder, path));
    const place = places.find((candidate) => existsSync(candidate));
    if (place === undefined) return null;
    return { path, text: readFileSync(place, "utf8").replace(/^\uFEFF/u, "") };
  };
  return {
    read(path) {
      if (!read.has(path)) read.set(path, load(path));
      return read.get(path) ?? null;
    },
  };
}
