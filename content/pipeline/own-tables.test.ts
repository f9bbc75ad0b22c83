import { expect, test } from "vitest";
import { joinTables, listUnaskedKeys, ownKeys, ownTable } from "./own-tables";

test("a key that nobody asks for is told with its file, and one that stands twice stops the build", () => {
  const table = joinTables({ "a.ts": { one: 1, two: 2 }, "b.ts": [["three", 3]] });
  const keys = ownKeys("c.ts", ["four", "five"]);
  expect([table.get("one"), table.get("six"), keys.has("five")]).toEqual([1, undefined, true]);
  expect(listUnaskedKeys()).toEqual([
    "a.ts: two is a key that names nothing.",
    "b.ts: three is a key that names nothing.",
    "c.ts: four is a key that names nothing.",
  ]);
  ownKeys("d.ts", ["shelumiel_2612"]);
  expect(listUnaskedKeys(false)).toEqual(["d.ts: shelumiel_2612 is a key that names nothing."]);
  expect(() => joinTables({ "a.ts": { x: 1 }, "b.ts": { x: 2 } })).toThrow("b.ts: x stands twice");
  expect(() =>
    ownTable("a.ts", [
      ["y", 1],
      ["y", 2],
    ]),
  ).toThrow("a.ts: y");
});
