import { existsSync, readdirSync, readFileSync, statSync } from "node:fs";
import { join, sep } from "node:path";
import type { Sources, SourceText } from "./types";

/**
 * Reads each file from the first of the folders that has it. Paths that begin with "npm/" are files
 * of installed packages.
 */
export function openSources(folders: readonly string[], packages: string): Sources {
  const read = new Map<string, SourceText | null>();
  const placesOf = (path: string) =>
    (path.startsWith("npm/")
      ? [join(packages, path.slice(4))]
      : folders.map((folder) => join(folder, path))
    ).filter((place) => existsSync(place));
  const readBytes = (path: string) => {
    const [place] = placesOf(path);
    return place === undefined ? null : readFileSync(place);
  };
  return {
    read(path) {
      if (!read.has(path)) {
        const text = readBytes(path)?.toString("utf8");
        read.set(path, text === undefined ? null : { path, text: text.replace(/^\uFEFF/u, "") });
      }
      return read.get(path) ?? null;
    },
    readBytes,
    list(folder) {
      const names = placesOf(folder).flatMap((place) =>
        readdirSync(place, { recursive: true, encoding: "utf8" }).filter((name) =>
          statSync(join(place, name)).isFile(),
        ),
      );
      return [...new Set(names)].map((name) => `${folder}/${name.replaceAll(sep, "/")}`).sort();
    },
  };
}
