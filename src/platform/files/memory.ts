import { addressPath } from "./address";
import type { Disk } from "./disk";
import { createFileSystem } from "./file-system";
import { createDiskStore } from "./store";
import type { FileSystem } from "./types";

/** All files on one disk, that of the database engine: what lies under databases is what it opens. */
export function createDiskFileSystem(disk: Disk, store = createDiskStore(disk)): FileSystem {
  return { ...createFileSystem(store), databaseSizeSync: sizeOn(disk) };
}

function sizeOn(disk: Disk): (uri: string) => number | null {
  return (uri) => {
    const file = disk.open(addressPath(uri), false);
    if (!file) return null;
    const size = file.size();
    disk.close(file);
    return size;
  };
}
