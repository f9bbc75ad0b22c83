import { getCoreContentSQLiteDatabase } from "../../src/storage/databases/registry";

export const searchBackstage = {
  /** Until the next start, the search's statements are refused by the database. */
  damageVerseSearch() {
    const core = getCoreContentSQLiteDatabase();
    const { all, allSync } = core;
    const damage = (sql: string) => sql.replace("bm25(", "damaged(");
    core.all = (sql, params) => all(damage(sql), params);
    core.allSync = (sql, params) => allSync(damage(sql), params);
  },
};
