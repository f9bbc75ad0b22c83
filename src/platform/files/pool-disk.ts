import type { Disk, DiskFile } from "./disk";

/** Where the pool keeps its own files; opening one takes time, as it does in a browser. */
export interface PoolFolder {
  names(): Promise<string[]>;
  /** Made when missing. */
  open(name: string): Promise<DiskFile>;
  /** Moves a file from another folder of this kind here; returns its new name. */
  takeIn(folderName: string, name: string): Promise<string>;
  /** Lets go of one open file. */
  close(file: DiskFile): void;
  /** Lets go of every open file. */
  release(): void;
}

/**
 * SQLite works without waiting, but a browser hands out a file only after some time. So a number of
 * nameless files is open in advance, and each begins with a page that tells which path it serves.
 */
export interface PoolDisk extends Disk {
  /** Opens files in advance; to be called whenever there is time. */
  reserve(): Promise<void>;
  /** Lets go of a file for good and returns its name in the folder, for another pool to take in. */
  giveAway(path: string): string;
  /** The file keeps its path, and replaces what was there in one step. */
  takeIn(folderName: string, name: string): Promise<void>;
  /** Gives every file back, for another window to open. */
  release(): void;
}

interface Slot {
  readonly name: string;
  /** The whole file, its first page included. */
  readonly raw: DiskFile;
  /** What users of the path see. */
  readonly file: DiskFile;
  /** Null while no path leads here. */
  path: string | null;
  holders: number;
  /** Of several slots with one path the latest counts: so a swap is a single write. */
  generation: number;
  headerPlace: number;
}

const HEADER_BYTES = 4096;
const FREE_SLOTS = 12;

export async function openPoolDisk(folder: PoolFolder, freeSlots = FREE_SLOTS): Promise<PoolDisk> {
  const slots = new Map<DiskFile, Slot>();
  const byPath = new Map<string, Slot>();
  const free: Slot[] = [];
  let lastName = 0;
  let lastGeneration = 0;

  const addSlot = async (name: string): Promise<Slot> => {
    const raw = await folder.open(name);
    const file = afterHeader(raw);
    const slot: Slot = { name, raw, file, path: null, holders: 0, generation: 0, headerPlace: 0 };
    slots.set(file, slot);
    return slot;
  };

  const setPath = (slot: Slot, path: string | null) => {
    const place = 1 - slot.headerPlace;
    writeHeader(slot.raw, place, { generation: lastGeneration + 1, path: path ?? "" });
    lastGeneration += 1;
    slot.headerPlace = place;
    slot.generation = lastGeneration;
    slot.path = path;
  };

  const empty = (slot: Slot) => {
    slot.raw.truncate(HEADER_BYTES);
    free.push(slot);
  };

  // Flushed, because the removal of its journal is what ends a transaction.
  const takePathAway = (slot: Slot) => {
    setPath(slot, null);
    slot.raw.flush();
    if (slot.holders === 0) empty(slot);
  };

  const loadSlot = async (name: string): Promise<Slot> => {
    lastName = Math.max(lastName, Number(name) || 0);
    const slot = await addSlot(name);
    const places = [readHeader(slot.raw, 0), readHeader(slot.raw, 1)];
    slot.headerPlace = (places[0]?.generation ?? 0) >= (places[1]?.generation ?? 0) ? 0 : 1;
    const header = places[slot.headerPlace];
    slot.generation = header?.generation ?? 0;
    slot.path = header?.path || null;
    lastGeneration = Math.max(lastGeneration, slot.generation);
    return slot;
  };

  let reserving: Promise<void> | null = null;
  let released = false;
  const fillUp = async () => {
    while (!released && free.length < freeSlots) {
      // A refused name is asked for again: new ones would leave an empty file each time.
      const slot = await addSlot(String(lastName + 1));
      lastName += 1;
      free.push(slot);
    }
  };

  await Promise.all((await folder.names()).map(loadSlot));
  for (const slot of [...slots.values()].sort((a, b) => a.generation - b.generation)) {
    if (slot.path !== null) {
      const older = byPath.get(slot.path);
      byPath.set(slot.path, slot);
      if (older) takePathAway(older);
    } else if (slot.generation > 0 || slot.file.size() === 0) {
      empty(slot);
    }
    // Else its first page cannot be read though it has content: left alone, it may be a person's notes.
  }

  const disk: PoolDisk = {
    open(path, create) {
      let slot = byPath.get(path);
      if (!slot) {
        if (!create) return null;
        slot = free.pop();
        if (!slot) throw new Error("Too many files were made at once.");
        setPath(slot, path);
        byPath.set(path, slot);
      }
      slot.holders += 1;
      return slot.file;
    },
    close(file) {
      const slot = slots.get(file);
      if (!slot) return;
      slot.holders -= 1;
      if (slot.holders === 0 && slot.path === null) empty(slot);
    },
    has: (path) => byPath.has(path),
    remove(path) {
      const slot = byPath.get(path);
      if (!slot) return;
      try {
        takePathAway(slot);
      } finally {
        // Also when only the flush failed: the slot may soon serve another path.
        if (slot.path === null) byPath.delete(path);
      }
    },
    rename(from, to) {
      const slot = byPath.get(from);
      if (!slot) throw new Error(`There is no file ${from}.`);
      if (from === to) return;
      const replaced = byPath.get(to);
      setPath(slot, to);
      slot.raw.flush();
      byPath.delete(from);
      byPath.set(to, slot);
      if (replaced) takePathAway(replaced);
    },
    paths: () => [...byPath.keys()],
    reserve() {
      reserving ??= fillUp()
        .catch((error: unknown) => {
          // A browser that refuses one more file must not keep people from those they have.
          if (free.length === 0) throw error;
        })
        .finally(() => {
          reserving = null;
        });
      return reserving;
    },
    giveAway(path) {
      const slot = byPath.get(path);
      if (!slot || slot.holders > 0) throw new Error(`The file ${path} cannot be given away.`);
      byPath.delete(path);
      slots.delete(slot.file);
      folder.close(slot.raw);
      return slot.name;
    },
    async takeIn(folderName, name) {
      // Until it has a header of this pool, an earlier file of its path counts.
      const slot = await loadSlot(await folder.takeIn(folderName, name));
      if (slot.path === null) throw new Error("The file has no path.");
      const replaced = byPath.get(slot.path);
      setPath(slot, slot.path);
      slot.raw.flush();
      byPath.set(slot.path, slot);
      if (replaced) takePathAway(replaced);
    },
    release() {
      released = true;
      slots.clear();
      byPath.clear();
      free.length = 0;
      folder.release();
    },
  };
  await disk.reserve();
  return disk;
}

function afterHeader(raw: DiskFile): DiskFile {
  return {
    read: (into, at) => raw.read(into, at + HEADER_BYTES),
    write: (bytes, at) => raw.write(bytes, at + HEADER_BYTES),
    truncate: (size) => raw.truncate(size + HEADER_BYTES),
    flush: () => raw.flush(),
    size: () => Math.max(0, raw.size() - HEADER_BYTES),
  };
}

interface Header {
  readonly generation: number;
  /** Empty when the file serves no path. */
  readonly path: string;
}

// Two places, written in turn: a write that a power cut tears leaves the earlier header whole.
const PLACE_BYTES = HEADER_BYTES / 2;
const FIXED_BYTES = 14;

function writeHeader(raw: DiskFile, place: number, { generation, path }: Header): void {
  const text = new TextEncoder().encode(path);
  if (text.length > PLACE_BYTES - FIXED_BYTES) throw new Error(`The path is too long: ${path}`);
  const bytes = new Uint8Array(FIXED_BYTES + text.length);
  const view = new DataView(bytes.buffer);
  view.setFloat64(4, generation);
  view.setUint16(12, text.length);
  bytes.set(text, FIXED_BYTES);
  view.setUint32(0, checksum(bytes.subarray(4)));
  raw.write(bytes, place * PLACE_BYTES);
}

function readHeader(raw: DiskFile, place: number): Header | null {
  const bytes = new Uint8Array(PLACE_BYTES);
  if (raw.read(bytes, place * PLACE_BYTES) < FIXED_BYTES) return null;
  const view = new DataView(bytes.buffer);
  const end = FIXED_BYTES + view.getUint16(12);
  if (end > bytes.length || view.getUint32(0) !== checksum(bytes.subarray(4, end))) return null;
  return {
    generation: view.getFloat64(4),
    path: new TextDecoder().decode(bytes.subarray(FIXED_BYTES, end)),
  };
}

/** FNV-1a; a page of zeros does not pass. */
function checksum(bytes: Uint8Array): number {
  let hash = 0x811c9dc5;
  for (const byte of bytes) hash = Math.imul(hash ^ byte, 0x01000193);
  return hash >>> 0;
}
