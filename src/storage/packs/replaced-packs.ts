import { eq } from "drizzle-orm";
import type { UserDatabase } from "../databases/registry";
import { getReadyUserDb } from "../databases/user-preparation";
import { installedContentPacks } from "../databases/user-schema";
import { removeReplacedLibrary } from "./core/install";
import { removeUnusedPackFile } from "./destination";
import {
  type InstalledContentPack,
  type InstalledPackKind,
  listInstalledContentPacks,
  readPointedContentPack,
  writeInstalledPack,
} from "./pack-rows";

// Chrome writes down the name of a new file without a flush. A power cut within seconds takes a pack away that has
// just come, so the one before it stays for a while: the start after the cut finds it among the installed ones.

const idOfReplaced = (kind: InstalledPackKind) => `replaced-${kind}`;

/** In the transaction that puts another pack in force. */
export function keepReplacedPack(db: UserDatabase, pack: InstalledContentPack): void {
  writeInstalledPack(db, { ...pack, id: idOfReplaced(pack.kind) });
}

/** Leaves one alone that had to take its place again. */
export async function removeReplacedPack(kind: InstalledPackKind): Promise<void> {
  const id = idOfReplaced(kind);
  const replaced = (await listInstalledContentPacks(kind)).find((pack) => pack.id === id);
  if (!replaced || (await readPointedContentPack(kind))?.id === id) return;
  const db = await getReadyUserDb();
  db.delete(installedContentPacks).where(eq(installedContentPacks.id, id)).run();
  await removeUnusedPackFile(replaced.filePath);
}

export async function removeReplacedPacks(): Promise<void> {
  await removeReplacedLibrary();
  await removeReplacedPack("study");
  await removeReplacedPack("map");
}
