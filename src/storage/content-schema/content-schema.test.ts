import { expect, test } from "vitest";
import { createNodeSqliteEngine } from "../../platform/sqlite/node";
import { CORE_PACK_INDEXES, CORE_PACK_TABLES } from "./core";
import { MAP_PACK_TABLES } from "./map";
import { STUDY_PACK_INDEXES, STUDY_PACK_TABLES } from "./study";

test.each([
  ["core", CORE_PACK_TABLES, CORE_PACK_INDEXES, 10],
  ["study", STUDY_PACK_TABLES, STUDY_PACK_INDEXES, 22],
  ["map", MAP_PACK_TABLES, [], 12],
])("a %s pack takes all its tables and indexes", async (name, tables, indexes, count) => {
  const database = (await createNodeSqliteEngine()).openSync(`${name}.db`);
  for (const sql of [...tables, ...indexes]) database.execSync(sql);
  const created = database.valuesSync(
    "select name from sqlite_master where type = 'table' and name not like '%_fts%' and name <> 'pack_metadata'",
  );
  expect(created).toHaveLength(count);
});
