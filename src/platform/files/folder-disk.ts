import {
  closeSync,
  existsSync,
  fstatSync,
  fsyncSync,
  ftruncateSync,
  mkdirSync,
  openSync,
  readdirSync,
  readSync,
  renameSync,
  rmSync,
  writeSync,
} from "node:fs";
import { dirname, join } from "node:path";
import { type Disk, type DiskFile, DiskFullError } from "./disk";

interface OpenFile {
  readonly file: DiskFile;
  readonly descriptor: number;
  holders: number;
}

/** Real files of this computer under a folder, for building packs and reading large ones. */
export function createFolderDisk(root: string): Disk {
  const openFiles = new Map<string, OpenFile>();
  const real = (path: string) => join(root, path);

  return {
    open(path, create) {
      const known = openFiles.get(path);
      if (known) {
        known.holders += 1;
        return known.file;
      }
      const place = real(path);
      const exists = existsSync(place);
      if (!exists && !create) return null;
      if (!exists) mkdirSync(dirname(place), { recursive: true });
      const descriptor = openSync(place, exists ? "r+" : "w+");
      const file = createFolderFile(descriptor);
      openFiles.set(path, { file, descriptor, holders: 1 });
      return file;
    },
    close(file) {
      for (const [path, entry] of openFiles) {
        if (entry.file !== file) continue;
        entry.holders -= 1;
        if (entry.holders > 0) return;
        closeSync(entry.descriptor);
        openFiles.delete(path);
      }
    },
    has: (path) => existsSync(real(path)),
    remove(path) {
      forgetPath(path);
      rmSync(real(path), { force: true });
    },
    rename(from, to) {
      const moved = openFiles.get(from);
      forgetPath(to);
      renameSync(real(from), real(to));
      if (!moved) return;
      openFiles.delete(from);
      openFiles.set(to, moved);
    },
    paths: () =>
      existsSync(root)
        ? readdirSync(root, { recursive: true, withFileTypes: true })
            .filter((entry) => entry.isFile())
            .map((entry) => join(entry.parentPath, entry.name).slice(root.length))
        : [],
  };

  /** Those who hold the file open keep it, under a name that no path has. */
  function forgetPath(path: string): void {
    const entry = openFiles.get(path);
    if (!entry) return;
    openFiles.delete(path);
    openFiles.set(`removed ${entry.descriptor}`, entry);
  }
}

function createFolderFile(descriptor: number): DiskFile {
  return {
    read: (into, at) => readSync(descriptor, into, 0, into.length, at),
    write(bytes, at) {
      try {
        let written = 0;
        while (written < bytes.length) {
          written += writeSync(descriptor, bytes, written, bytes.length - written, at + written);
        }
      } catch (error) {
        if (error instanceof Error && "code" in error && error.code === "ENOSPC") {
          throw new DiskFullError();
        }
        throw error;
      }
    },
    truncate: (size) => ftruncateSync(descriptor, size),
    flush: () => fsyncSync(descriptor),
    size: () => fstatSync(descriptor).size,
  };
}
