import { router } from "../../src/platform/router/router";
import { getStudyContentSQLiteDatabaseOrNull } from "../../src/storage/databases/registry";

export const entriesBackstage = {
  /** Opens an address as if no subject gathered anything: in the library one gathers every entity. */
  openWithoutSubjects(address: string) {
    const study = getStudyContentSQLiteDatabaseOrNull();
    if (!study) throw new Error("There is no study pack.");
    // A temporary table hides the pack's own of that name, and leaves its file alone.
    study.execSync(`PRAGMA query_only = OFF; PRAGMA temp_store = MEMORY;
      CREATE TEMP TABLE IF NOT EXISTS dictionary_subject_aliases AS
        SELECT * FROM main.dictionary_subject_aliases WHERE false;
      PRAGMA query_only = ON`);
    router.push(address);
  },
};
