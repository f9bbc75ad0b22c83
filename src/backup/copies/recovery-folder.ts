import { fileSystem } from "../../platform/files/files";
import { DEFAULT_DATABASE_DIRECTORY } from "../../platform/sqlite/sqlite";
import {
  parseRecoveryCheckpointFilename,
  type RecoveryCheckpoint,
  sortNewestFirst,
} from "../model/retention";

export const LOCAL_RECOVERY_DIRECTORY_NAME = "recovery";
export const RECOVERY_DIRECTORY = `${DEFAULT_DATABASE_DIRECTORY}/${LOCAL_RECOVERY_DIRECTORY_NAME}`;

export function recoveryFile(fileName: string): string {
  return `${RECOVERY_DIRECTORY}/${fileName}`;
}

/** The newest first. Needs no database, so it also answers when the start has failed. */
export async function listLocalRecoveryCheckpoints(): Promise<RecoveryCheckpoint[]> {
  const names = await fileSystem.get().list(RECOVERY_DIRECTORY);
  return sortNewestFirst(names.flatMap((name) => parseRecoveryCheckpointFilename(name) ?? []));
}
