import { afterEach, expect, test, vi } from "vitest";
import * as annotations from "../../storage/annotations/annotation-reads";
import * as notes from "../../storage/notes/note-reads";
import { formatActivityTime, formatDeskDate, getGreeting } from "./desk-text";
import { readDeskThoughts, resolveHomeThoughtRows } from "./thoughts";

const NOW = new Date(2026, 11, 17, 12).getTime();
const MINUTE = 60_000;

afterEach(() => vi.restoreAllMocks());

test("the masthead follows the local clock", () => {
  const at = (hour: number, minute: number) => getGreeting(new Date(2026, 11, 17, hour, minute));
  expect([at(11, 59), at(12, 0), at(16, 59), at(17, 0)]).toEqual([
    "Good morning",
    "Good afternoon",
    "Good afternoon",
    "Good evening",
  ]);
  expect(formatDeskDate(new Date(NOW))).toBe("Thursday · December 17");
});

test.each([
  [NOW + 500 * MINUTE, "1m"],
  [NOW - 59.5 * MINUTE, "60m"],
  [NOW - 90 * MINUTE, "2h"],
  [NOW - 36 * 60 * MINUTE, "2d"],
  [new Date(2001, 11, 9).getTime(), "Dec 9, 2001"],
  ["no time", ""],
])("the age of %s is '%s'", (time, age) => {
  expect(formatActivityTime(time, NOW)).toBe(age);
});

test("notes show although the marks cannot be read, and the pinned one leads, once", async () => {
  const note = (id: string, updatedAt: string) => ({
    id,
    title: id,
    updatedAt,
    preview: "",
    tags: [],
  });
  const old = note("old", "2026-01-01");
  const summaries = [note("undated", "?"), old, note("new", "2026-02-01")];
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(notes, "listRecentNoteSummaries").mockResolvedValue(summaries);
  vi.spyOn(notes, "countAllNotes").mockResolvedValue(4);
  vi.spyOn(annotations, "listRecentAnnotations").mockRejectedValue(
    new Error("database disk image is malformed"),
  );
  vi.spyOn(annotations, "countAllAnnotations").mockResolvedValue(3);

  const { latest, total, isDamaged } = await readDeskThoughts(NOW);
  expect(isDamaged).toBe(true);
  expect([latest.map(({ title }) => title), total]).toEqual([["new", "old", "undated"], 7]);
  expect(warn).toHaveBeenCalledWith("[home] recent-annotations failed", expect.any(Error));

  const blocks = [" ", "See @John 3:2"].map((content) => ({
    id: content,
    type: "paragraph" as const,
    content,
  }));
  const { rows, pinnedKey } = resolveHomeThoughtRows(latest, { ...old, blocks }, NOW);
  expect(rows.map(({ title }) => title)).toEqual(["old", "new", "undated"]);
  expect(rows[0]).toMatchObject({ key: pinnedKey, preview: "See John 3:2" });
});
