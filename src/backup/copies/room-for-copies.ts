import { fileSystem } from "../../platform/files/files";
import { getReadyUserSQLiteDatabase } from "../../storage/databases/user-preparation";
import {
  type CheckpointReason,
  type RecoveryCheckpoint,
  selectRecoveryCheckpointsToGiveUp,
} from "../model/retention";
import { findFullestCopy } from "./offered-copies";
import { listLocalRecoveryCheckpoints, recoveryFile } from "./recovery-folder";

/** About the size of a new copy. */
export async function measureLibrary(): Promise<number> {
  const database = await getReadyUserSQLiteDatabase();
  const size = await database.first<{ bytes: number }>(
    "SELECT page_count * page_size AS bytes FROM pragma_page_count, pragma_page_size",
  );
  return size?.bytes ?? 0;
}

/** Makes so much room for a new copy. False, and all stay, when the others would not do. */
export async function giveUpCopies(
  bytes: number,
  reason: CheckpointReason,
  spared: readonly RecoveryCheckpoint[],
): Promise<boolean> {
  const files = fileSystem.get();
  const all = await listLocalRecoveryCheckpoints();
  const offered = selectRecoveryCheckpointsToGiveUp(all, reason, Date.now());
  const staying = all.filter((copy) => !offered.includes(copy));
  const fullest = await findFullestCopy([...staying, ...offered]);
  const kept = new Set([...spared, fullest].map((copy) => copy?.fileName));
  const given: string[] = [];
  let room = 0;
  for (const { fileName } of offered) {
    if (room >= bytes) break;
    if (kept.has(fileName)) continue;
    given.push(fileName);
    room += (await files.info(recoveryFile(fileName))).size;
  }
  if (room < bytes) return false;
  for (const fileName of given) await files.remove(recoveryFile(fileName));
  return true;
}
