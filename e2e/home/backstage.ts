import { setLiveDiscoverPreference } from "../../src/discover/model/preferences";
import { createLocalAnnotation } from "../../src/storage/annotations/annotation-writes";
import { getUserSQLiteDatabase } from "../../src/storage/databases/registry";

export const homeBackstage = {
  chooseDiscoverTypes: setLiveDiscoverPreference,

  async markJohn316(text: string) {
    await createLocalAnnotation({ kind: "annotation", verseReference: "John 3:16", text });
  },

  refuseNewNotes() {
    getUserSQLiteDatabase().execSync(
      "CREATE TRIGGER no_room BEFORE INSERT ON notes BEGIN SELECT RAISE(ABORT, 'database or disk is full'); END",
    );
  },
};
