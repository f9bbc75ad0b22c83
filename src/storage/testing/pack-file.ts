import { createDiskFileSystem } from "../../platform/files/file-system";
import { createMemoryDisk } from "../../platform/files/memory-disk";
import { createNodeSqliteEngine } from "../../platform/sqlite/node";

export interface TestPack {
  readonly schemaVersion?: number;
  readonly packVersion: string;
}

/** The bytes of a small content pack: its metadata, and chapters that fill several pages. */
export async function makePackFile({
  schemaVersion = 21,
  packVersion,
}: TestPack): Promise<Uint8Array<ArrayBuffer>> {
  const disk = createMemoryDisk();
  const engine = await createNodeSqliteEngine(disk);
  const database = engine.openSync("pack.db");
  database.execSync(`
    CREATE TABLE pack_metadata (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL);
    CREATE TABLE chapters (id INTEGER PRIMARY KEY, body TEXT NOT NULL);
    INSERT INTO chapters (body) SELECT hex(randomblob(1500)) FROM (VALUES (1), (2), (3), (4));
  `);
  for (const [key, value] of [
    ["schema_version", String(schemaVersion)],
    ["pack_version", packVersion],
  ] as const) {
    database.runSync("INSERT INTO pack_metadata VALUES (?, ?)", [key, value]);
  }
  database.closeSync();
  return new Uint8Array(await createDiskFileSystem(disk).readBytes("file:///databases/pack.db"));
}
