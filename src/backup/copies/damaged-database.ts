import { fileSystem } from "../../platform/files/files";
import { DEFAULT_DATABASE_DIRECTORY, sqliteEngine } from "../../platform/sqlite/sqlite";
import { USER_DB_NAME } from "../../storage/databases/names";
import { exchangeUserDatabaseFile } from "../../storage/databases/user-preparation";
import { UNCHECKED_NAME } from "./checkpoints";
import { RECOVERY_DIRECTORY, recoveryFile } from "./recovery-folder";

const USER_FILE = `${DEFAULT_DATABASE_DIRECTORY}/${USER_DB_NAME}`;
/** SQLite would play one that stayed behind into the next file of that name. */
const LOG_ENDINGS = ["-wal", "-journal"];
const KEPT_DAMAGED_FILES = 3;

/** Writes a whole library into the recovery folder. */
export type WriteLibrary = (fileName: string) => Promise<void>;

/**
 * The new library is whole before the old one is touched, and takes its place in one step. The damaged
 * file is kept, under a name that pruning passes over: it may hold words that no copy has.
 */
export async function replaceDamagedLibrary(write: WriteLibrary): Promise<void> {
  const files = fileSystem.get();
  const fresh = recoveryFile(UNCHECKED_NAME);
  try {
    await write(UNCHECKED_NAME);
    await exchangeUserDatabaseFile(() => swapIn(fresh));
    // The new library is in place, whatever becomes of these.
    await removeOldDamagedFiles().catch((error: unknown) =>
      console.warn("[library-backup] old damaged files stay for now:", error),
    );
  } finally {
    await files.remove(fresh).catch(() => {});
  }
}

async function swapIn(fresh: string): Promise<void> {
  const files = fileSystem.get();
  const kept = recoveryFile(`damaged-${Date.now()}.db`);
  // Copied, not moved: until the swap a kill leaves the old library in its place.
  await files.copy(USER_FILE, kept);
  try {
    await moveLogs(USER_FILE, kept);
    await files.move(fresh, USER_FILE);
  } catch (error) {
    await moveLogs(kept, USER_FILE);
    await files.remove(kept);
    throw error;
  } finally {
    await reserveRoom();
  }
}

/** They may still be rescued by somebody who knows how, so the newest stay. */
async function removeOldDamagedFiles(): Promise<void> {
  const files = fileSystem.get();
  const names = await files.list(RECOVERY_DIRECTORY);
  const timeOf = (name: string) => Number(/\d{10,}/.exec(name)?.[0]);
  const damaged = names.filter((name) => /^damaged-.*\.db$/.test(name));
  const old = damaged.toSorted((a, b) => timeOf(b) - timeOf(a)).slice(KEPT_DAMAGED_FILES);
  for (const name of names) {
    if (old.some((file) => name.startsWith(file))) await files.remove(recoveryFile(name));
  }
}

/** A file that has just come has none to grow into. The next start would reserve it too. */
function reserveRoom(): Promise<void> {
  const reserving = sqliteEngine.get().makeRoom(0);
  return reserving.catch((error: unknown) => console.warn("[library-backup] no room:", error));
}

async function moveLogs(from: string, to: string): Promise<void> {
  const files = fileSystem.get();
  for (const ending of LOG_ENDINGS) {
    if ((await files.info(from + ending)).exists) await files.move(from + ending, to + ending);
  }
}
