import { fileSystem } from "../../platform/files/files";
import { DEFAULT_DATABASE_DIRECTORY, sqliteEngine } from "../../platform/sqlite/sqlite";
import { USER_DB_NAME } from "../../storage/databases/names";
import { exchangeUserDatabaseFile } from "../../storage/databases/user-preparation";
import { recoveryFile } from "./checkpoints";

const USER_FILE = `${DEFAULT_DATABASE_DIRECTORY}/${USER_DB_NAME}`;
/** SQLite would play one that stayed behind into the next file of that name. */
const LOG_ENDINGS = ["-wal", "-journal"];

export interface FreshStart {
  /** The file that takes the place of the damaged one; null for an empty one. */
  readonly startFrom: string | null;
  readonly fill: () => Promise<unknown>;
}

/**
 * The damaged file is kept, under a name that pruning passes over: it may hold words that no copy
 * has. When the new library cannot be made it is put back, for most of it may still be readable.
 */
export async function replaceDamagedLibrary(
  { startFrom, fill }: FreshStart,
  bytes: number,
): Promise<void> {
  const files = fileSystem.get();
  const kept = recoveryFile(`damaged-${Date.now()}.db`);
  let isSetAside = false;
  try {
    await exchangeUserDatabaseFile(async () => {
      // Copied, not moved: until the swap a kill leaves the old library in its place.
      await files.copy(USER_FILE, kept);
      try {
        await moveLogs(USER_FILE, kept);
        await (startFrom ? files.copy(startFrom, USER_FILE) : files.remove(USER_FILE));
      } catch (error) {
        await putBack(kept);
        throw error;
      }
      isSetAside = true;
      await sqliteEngine.get().makeRoom(bytes);
    });
    await fill();
  } catch (error) {
    if (!isSetAside) throw error;
    await exchangeUserDatabaseFile(async () => {
      for (const ending of LOG_ENDINGS) await files.remove(USER_FILE + ending);
      await putBack(kept);
    });
    throw error;
  }
}

async function putBack(kept: string): Promise<void> {
  await fileSystem.get().move(kept, USER_FILE);
  await moveLogs(kept, USER_FILE);
  await sqliteEngine.get().makeRoom(0);
}

async function moveLogs(from: string, to: string): Promise<void> {
  const files = fileSystem.get();
  for (const ending of LOG_ENDINGS) {
    if ((await files.info(from + ending)).exists) await files.move(from + ending, to + ending);
  }
}
