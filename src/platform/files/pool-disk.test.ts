import { expect, test } from "vitest";
import { createNodeSqliteEngine } from "../sqlite/node";
import { folderOn } from "../testing/pool-folder";
import { createDiskFileSystem } from "./file-system";
import { createMemoryDisk, type MemoryDisk } from "./memory-disk";
import { openPoolDisk } from "./pool-disk";

const startOn = async (disk: MemoryDisk) => {
  const pool = await openPoolDisk(folderOn(disk), "unlimited");
  return { pool, files: createDiskFileSystem(pool), engine: await createNodeSqliteEngine(pool) };
};

test("paths, sizes and contents survive a restart; removed files are used again", async () => {
  const disk = createMemoryDisk();
  const { files, pool } = await startOn(disk);
  for (let round = 0; round < 30; round += 1) {
    await files.writeText("file:///documents/a.txt", `round ${round}`);
    await pool.refill();
  }
  await files.writeText("file:///cache/b.txt", "b");
  await files.move("file:///cache/b.txt", "file:///documents/c.txt");
  expect(disk.paths().length).toBeLessThan(20);

  const next = await startOn(disk.survivor({ powerCut: true }));
  expect(await next.files.list("file:///documents")).toEqual(["a.txt", "c.txt"]);
  expect(await next.files.readText("file:///documents/a.txt")).toBe("round 29");
  expect(await next.files.list("file:///cache")).toEqual([]);
});

test("a browser that refuses further files still opens those there are, and makes no new ones", async () => {
  const disk = createMemoryDisk();
  const { files } = await startOn(disk);
  await files.writeText("file:///documents/a.txt", "a");

  const survivor = disk.survivor();
  const asked = new Set<string>();
  const folder = folderOn(survivor);
  const pool = await openPoolDisk(
    {
      ...folder,
      async open(name) {
        asked.add(name);
        if (!survivor.has(`/main/${name}`)) throw new Error("too many files");
        return folder.open(name);
      },
    },
    "unlimited",
  );
  await pool.refill();
  const next = createDiskFileSystem(pool);
  expect(await next.readText("file:///documents/a.txt")).toBe("a");
  await next.writeText("file:///documents/b.txt", "b");
  await pool.refill();
  expect(asked.size).toBe(survivor.paths().length + 1);
});

const openCounts = (engine: Awaited<ReturnType<typeof startOn>>["engine"]) => {
  const db = engine.openSync("user.db");
  db.execSync("CREATE TABLE IF NOT EXISTS t (x)");
  return db;
};

test.each([{ powerCut: false }, { powerCut: true }])(
  "dying at any moment of a transaction, a swap or a move leaves the old or the new (%o)",
  async (how) => {
    for (let moment = 0; ; moment += 1) {
      const disk = createMemoryDisk();
      const { engine, files } = await startOn(disk);
      const db = openCounts(engine);
      db.runSync("INSERT INTO t VALUES (1)");
      await files.writeText("file:///documents/a.txt", "old");

      disk.dieAfter(moment);
      let committed = false;
      let swapped = false;
      let moved = false;
      try {
        // The rollback journal is made and removed in here.
        db.transactionSync(() => db.execSync("UPDATE t SET x = 2; INSERT INTO t VALUES (2)"));
        committed = true;
        await files.writeText("file:///documents/a.txt", "new");
        swapped = true;
        await files.move("file:///documents/a.txt", "file:///documents/b.txt");
        moved = true;
      } catch {}

      const next = await startOn(disk.survivor(how));
      const rows = openCounts(next.engine).valuesSync("SELECT x FROM t").flat();
      if (committed || rows.length > 1) expect(rows).toEqual([2, 2]);
      else expect(rows).toEqual([1]);
      const [name = ""] = await next.files.list("file:///documents");
      if (moved) expect(name).toBe("b.txt");
      const text = await next.files.readText(`file:///documents/${name}`);
      if (swapped || text !== "old") expect(text).toBe("new");
      if (moved && !disk.isDead()) return;
    }
  },
);

test("dying while a file comes from another pool leaves the old or the whole new one", async () => {
  for (let moment = 0; ; moment += 1) {
    const disk = createMemoryDisk();
    const { pool, files } = await startOn(disk);
    for (const text of ["older", "old"]) await files.writeText("file:///databases/a.db", text);
    const other = await openPoolDisk(folderOn(disk, "other"), "unlimited");
    await createDiskFileSystem(other).writeText("file:///databases/a.db", "new");

    disk.dieAfter(moment);
    await pool.takeIn("other", other.giveAway("/databases/a.db")).catch(() => {});
    if (!disk.isDead()) expect(await files.readText("file:///databases/a.db")).toBe("new");
    const next = await startOn(disk.survivor({ powerCut: true }));
    const text = await next.files.readText("file:///databases/a.db");
    expect(disk.isDead() ? ["old", "new"] : ["new"]).toContain(text);
    expect(next.pool.paths()).toEqual(["/databases/a.db"]);
    if (!disk.isDead()) return;
  }
});
