import { expect, test } from "vitest";
import { installTestPlatform } from "../../platform/testing/install";
import { startApp } from "../testing/start-app";

async function start() {
  await installTestPlatform();
  await startApp();
  const app = {
    ...(await import("./snapshot")),
    ...(await import("./deletion")),
    ...(await import("../notes/note-cache")),
    ...(await import("../notes/note-writes")),
    ...(await import("../prayers/prayers")),
    ...(await import("../folders/filing")),
  };
  const blocks = [{ id: "b", type: "paragraph" as const, content: "@John 3:16" }];
  const noteId = (await app.createLocalNote({ blocks }))?.id ?? "";
  const prayerId = (await app.createBlankPrayer())?.id ?? "";
  const db = (await import("../databases/registry")).getUserSQLiteDatabase();
  return { ...app, db, noteId, prayerId };
}

test("an unreadable row hides no other, and a large library is not read twice", async () => {
  const app = await start();
  app.db.execSync(`WITH RECURSIVE n(i) AS (SELECT 0 UNION ALL SELECT i + 1 FROM n WHERE i < 6000)
    INSERT INTO notes (id, title, blocks_json, created_at, updated_at)
    SELECT 'n' || i, iif(i = 0, '', 'Title'), '[]', 1, 1750000000001 + i * 2 FROM n`);
  const first = await app.loadNotesDomainSnapshot();
  expect([first.notes.length, app.countUnreadable(first)]).toEqual([6001, 1]);
  expect(await app.refreshNotesDomainSnapshotIfChanged()).toBe(first);

  await app.setNoteFolder("n1", "folder");
  const filed = await app.refreshNotesDomainSnapshotIfChanged();
  const changed = filed.notes.filter((note, index) => note !== first.notes[index]);
  expect(changed).toMatchObject([{ id: "n1", folderId: "folder" }]);
});

test("a mixed selection goes and comes back as a whole, or not at all", async () => {
  const app = await start();
  const count = async () => {
    const { notes, annotations } = await app.refreshNotesDomainSnapshotIfChanged();
    return notes.length + annotations.length;
  };
  const whileBroken = async (write: () => Promise<unknown>) => {
    for (const table of ["notes", "annotations"]) {
      app.db.execSync(
        `CREATE TRIGGER full BEFORE UPDATE ON ${table} BEGIN SELECT RAISE(ABORT, 'full'); END`,
      );
      await expect(write()).rejects.toThrow();
      app.db.execSync("DROP TRIGGER full");
    }
  };
  const remove = () => app.deleteJournalRecords([app.noteId], [app.prayerId]);
  await app.setNoteFolder(app.noteId, "folder");
  await whileBroken(remove);
  expect(await count()).toBe(2);
  const deleted = await remove();
  await whileBroken(() => app.restoreJournalRecords(deleted));
  expect(await count()).toBe(0);
  await app.restoreJournalRecords(deleted);
  expect(await count()).toBe(2);
  expect(app.getCachedNotesDomainSnapshot()?.notes[0]?.folderId).toBe("folder");
  expect(app.getCachedNoteById(app.noteId)).toMatchObject({ folderId: "folder", deletedAt: null });
  expect(app.db.allSync("SELECT * FROM note_reference_links")).toHaveLength(1);
});
