import { eq, sql } from "drizzle-orm";
import { integer, sqliteTable, text } from "drizzle-orm/sqlite-core";
import { expect, test } from "vitest";
import { installTestPlatform } from "../testing/install";
import { createTypedDatabase } from "./drizzle";
import { openDatabaseSync } from "./sqlite";

const notes = sqliteTable("notes", {
  id: text("id").primaryKey(),
  pinned: integer("pinned", { mode: "boolean" }).notNull(),
});
const links = sqliteTable("links", { id: text("id").notNull(), noteId: text("note_id").notNull() });

test("typed queries, joins with equal column names, and transactions", async () => {
  await installTestPlatform();
  const database = openDatabaseSync("user.db");
  database.execSync("CREATE TABLE notes (id TEXT PRIMARY KEY, pinned INTEGER)");
  database.execSync("CREATE TABLE links (id TEXT, note_id TEXT)");
  const db = createTypedDatabase(database);

  db.insert(notes).values({ id: "n1", pinned: true }).run();
  db.insert(links).values({ id: "l1", noteId: "n1" }).run();
  expect(db.select().from(links).innerJoin(notes, eq(notes.id, links.noteId)).all()).toEqual([
    { links: { id: "l1", noteId: "n1" }, notes: { id: "n1", pinned: true } },
  ]);
  expect(db.all(sql`SELECT id FROM notes WHERE id = ${"n1"}`)).toEqual([{ id: "n1" }]);
  expect(db.insert(notes).values({ id: "n2", pinned: false }).returning().all()).toHaveLength(1);

  expect(() =>
    db.transaction((inner) => {
      inner.delete(notes).run();
      throw new Error("changed my mind");
    }),
  ).toThrow("changed my mind");
  expect(db.select().from(notes).where(eq(notes.id, "n1")).get()).toEqual({
    id: "n1",
    pinned: true,
  });
  expect(db.select().from(notes).where(eq(notes.id, "none")).get()).toBeUndefined();
});
