import { getCoreContentSQLiteDatabase } from "../../src/storage/databases/registry";

export const searchBackstage = {
  /** Until the next start, the search's statements are refused by the database. */
  damageVerseSearch() {
    const core = getCoreContentSQLiteDatabase();
    const read = core.allSync.bind(core);
    core.allSync = (sql, params) => read(sql.replace("bm25(", "damaged("), params);
  },
};
