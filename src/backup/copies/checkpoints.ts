import { messageOf } from "../../core/failure-message";
import { fileSystem } from "../../platform/files/files";
import {
  DEFAULT_DATABASE_DIRECTORY,
  openDatabaseSync,
  sqliteEngine,
} from "../../platform/sqlite/sqlite";
import { closeQuietly } from "../../storage/databases/content-connection";
import { getReadyUserSQLiteDatabase } from "../../storage/databases/user-preparation";
import { flushOpenNotes } from "../../storage/notes/open-notes";
import {
  type CheckpointReason,
  checkpointFileName,
  parseRecoveryCheckpointFilename,
  type RecoveryCheckpoint,
  selectRecoveryCheckpointsToKeep,
  sortNewestFirst,
} from "../model/retention";

export const LOCAL_RECOVERY_DIRECTORY_NAME = "recovery";
export const RECOVERY_DIRECTORY = `${DEFAULT_DATABASE_DIRECTORY}/${LOCAL_RECOVERY_DIRECTORY_NAME}`;

/** A copy gets its name when it has passed its check, so a kill never leaves a bad one on offer. */
export const UNCHECKED_NAME = "unchecked.db";
const UNHEALTHY = "The recovery copy did not pass its SQLite integrity check.";
const SIGNS_OF_DAMAGE = /malformed|not a database|corrupt|unsupported file format/;

export function recoveryFile(fileName: string): string {
  return `${RECOVERY_DIRECTORY}/${fileName}`;
}

/** The newest first. Needs no database, so it also answers when the start has failed. */
export async function listLocalRecoveryCheckpoints(): Promise<RecoveryCheckpoint[]> {
  const names = await fileSystem.get().list(RECOVERY_DIRECTORY);
  return sortNewestFirst(names.flatMap((name) => parseRecoveryCheckpointFilename(name) ?? []));
}

/** Call it within `runOneAtATime`. */
export async function createLocalRecoveryCheckpoint(
  reason: CheckpointReason,
  createdAt = Date.now(),
): Promise<RecoveryCheckpoint> {
  await flushOpenNotes();
  const copy = await copyUserDatabase(reason, createdAt);
  await pruneLocalRecoveryCheckpoints([copy]);
  return copy;
}

export async function copyUserDatabase(
  reason: CheckpointReason,
  createdAt: number,
): Promise<RecoveryCheckpoint> {
  const copy = parseRecoveryCheckpointFilename(checkpointFileName(createdAt, reason));
  if (!copy) throw new Error("Selvandrine could not create a recovery copy.");
  const database = await getReadyUserSQLiteDatabase();
  const files = fileSystem.get();
  try {
    const target = { databaseName: UNCHECKED_NAME, directory: RECOVERY_DIRECTORY };
    await sqliteEngine.get().backup(database, target);
    await assertHealthyCheckpoint(UNCHECKED_NAME);
    await files.move(recoveryFile(UNCHECKED_NAME), recoveryFile(copy.fileName));
  } catch (error) {
    await files.remove(recoveryFile(UNCHECKED_NAME)).catch(() => {});
    throw error;
  }
  console.info("[library-backup] local checkpoint created", copy);
  return copy;
}

/** `spared` stay whatever their dates say: the clock may have been wrong. Never fails. */
export async function pruneLocalRecoveryCheckpoints(
  spared: readonly RecoveryCheckpoint[],
): Promise<void> {
  try {
    const all = await listLocalRecoveryCheckpoints();
    const kept = [...selectRecoveryCheckpointsToKeep(all), ...spared].map((copy) => copy.fileName);
    for (const { fileName } of all) {
      if (!kept.includes(fileName)) await fileSystem.get().remove(recoveryFile(fileName));
    }
  } catch (error) {
    console.warn("[library-backup] old recovery copies stay for now:", error);
  }
}

/** Returns its size. */
export async function assertHealthyCheckpoint(fileName: string): Promise<number> {
  const { exists, size } = await fileSystem.get().info(recoveryFile(fileName));
  if (!exists) throw new Error("The selected recovery copy is no longer available.");
  // An empty file is a sound database to SQLite, and recovering it would erase everything.
  if (size === 0) throw new Error(UNHEALTHY);
  const copy = openDatabaseSync(fileName, RECOVERY_DIRECTORY);
  try {
    const verdict = await copy.first("PRAGMA quick_check(1)");
    const notes = await copy.first("SELECT 1 FROM sqlite_schema WHERE name = 'notes'");
    if (verdict?.quick_check !== "ok" || !notes) throw new Error(UNHEALTHY);
    return size;
  } catch (error) {
    throw tellsOfDamage(error) ? new Error(UNHEALTHY, { cause: error }) : error;
  } finally {
    closeQuietly(copy);
  }
}

/** A full device or a worker that stopped says nothing about the file. */
export function tellsOfDamage(failure: unknown): boolean {
  const message = messageOf(failure, "");
  return message === UNHEALTHY || SIGNS_OF_DAMAGE.test(message);
}
