import { createHash } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Sources, SourceText } from "./types";

export interface SourceFolders extends Sources {
  /** Grows with every file read; stands for the sources of the build. */
  digest(): string;
}

/**
 * Reads each file from the first of the folders that has it. Paths that begin with "npm/" are files
 * of installed packages.
 */
export function openSources(folders: readonly string[], packages: string): SourceFolders {
  const read = new Map<string, { source: SourceText; sha256: string } | null>();
  const load = (path: string) => {
    const places = path.startsWith("npm/")
      ? [join(packages, path.slice(4))]
      : folders.map((folder) => join(folder, path));
    const place = places.find((candidate) => existsSync(candidate));
    if (place === undefined) return null;
    const bytes = readFileSync(place);
    const text = bytes.toString("utf8").replace(/^\uFEFF/u, "");
    return { source: { path, text }, sha256: createHash("sha256").update(bytes).digest("hex") };
  };
  return {
    read(path) {
      if (!read.has(path)) read.set(path, load(path));
      return read.get(path)?.source ?? null;
    },
    digest() {
      const hash = createHash("sha256");
      for (const path of [...read.keys()].sort()) {
        hash.update(`${path}\n${read.get(path)?.sha256 ?? "missing"}\n`);
      }
      return hash.digest("hex");
    },
  };
}
