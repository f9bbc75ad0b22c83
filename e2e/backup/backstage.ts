import { readLibraryBackupData } from "../../src/backup/copies/archive-data";
import { createLocalRecoveryCheckpoint } from "../../src/backup/copies/checkpoints";
import { SAMPLE_LIBRARY_SQL } from "../../src/backup/testing/sample-records";
import { fileSystem } from "../../src/platform/files/files";
import { USER_DB_NAME } from "../../src/storage/databases/names";
import {
  exchangeUserDatabaseFile,
  getReadyUserSQLiteDatabase,
} from "../../src/storage/databases/user-preparation";
import { createDefaultSQLiteFile } from "../../src/storage/packs/pack-files";
import { measureBackup } from "./timings";

export const backupBackstage = {
  readLibrary: readLibraryBackupData,
  makeRecoveryCopy: () => createLocalRecoveryCheckpoint("daily"),
  storeSampleLibrary: async () => (await getReadyUserSQLiteDatabase()).execSync(SAMPLE_LIBRARY_SQL),
  measureBackup,

  /** Writes over the beginning of the file, or of its second page. Start the app anew afterwards. */
  damageLibrary: (place: "header" | "page") =>
    exchangeUserDatabaseFile(async () => {
      const file = createDefaultSQLiteFile(USER_DB_NAME);
      const bytes = await fileSystem.get().readBytes(file);
      const at = place === "header" ? 0 : new DataView(bytes.buffer).getUint16(16);
      await fileSystem.get().writeBytes(file, bytes.fill(0x55, at, at + 100));
    }),
};
