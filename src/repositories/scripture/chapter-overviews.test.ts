import { beforeAll, expect, test, vi } from "vitest";
import { ensureCoreContentDatabase } from "../../storage/packs/core/install";
import { buildPack, shipCorePack } from "../testing/packs";
import { chapterRow } from "../testing/sample";
import {
  findChapterOverviewSync,
  getBookOverview,
  getChapterKeyFiguresSync,
  getChapterOverview,
  getChapterOverviewSync,
  getChapterStudySync,
} from "./chapter-overviews";

const log = vi.spyOn(console, "log").mockImplementation(() => {});

const study = {
  bookOsis: "John",
  keyFigures: [
    { entityType: "place", entityId: "place:Aenon", label: "Aenon", mentionCount: 1 },
    { entityType: "person", entityId: "person:Nicodemus", label: "Nicodemus", mentionCount: 3 },
    { entityType: "person", entityId: "", label: "Someone", mentionCount: 1 },
    { entityType: "person", entityId: "person:John", label: "John" },
  ],
};

beforeAll(async () => {
  const studyRow = (bookOsis: string, chapter: number, payload: string) => ({
    ...chapterRow(bookOsis, chapter),
    payload_json: payload,
  });
  const { chapter: _, ...gen } = chapterRow("Gen", 1);
  await shipCorePack(
    await buildPack("core", {
      chapter_study_payloads: [
        studyRow("John", 3, JSON.stringify(study)),
        studyRow("Gen", 2, "{broken"),
      ],
      book_overview_payloads: [{ ...gen, payload_json: '{"title":"Genesis"}' }],
    }),
  );
});

test("overviews of chapters and books", async () => {
  expect(getChapterOverviewSync("John", 3)).toBeNull();
  expect(getChapterKeyFiguresSync("John", 3)).toEqual([]);
  expect(log).not.toHaveBeenCalled();

  expect(await getChapterOverview("John", 3)).toEqual({ chapterStudy: study, bookOverview: null });
  expect(log.mock.lastCall?.[0]).toMatch(
    /^\[chapter-overview] John:3 \| total=\d+ms \| query=\d+ms \| parse=\d+ms \| chapterStudy=yes \| bookOverview=no$/,
  );
  expect(await getBookOverview("Genesis")).toEqual({ title: "Genesis" });
  expect(log.mock.lastCall?.[0]).toMatch(/Genesis:1 .* chapterStudy=no \| bookOverview=yes$/);
  expect(getChapterStudySync("Ruth", 1)).toBeNull();
  expect(() => getChapterOverviewSync("Gen", 2)).toThrow(SyntaxError);
  expect([findChapterOverviewSync("John", 3), findChapterOverviewSync("Genesis", 1)]).toEqual([
    { hasChapterStudy: true, hasBookOverview: false },
    { hasChapterStudy: false, hasBookOverview: true },
  ]);
});

test("key figures are persons, computed once", async () => {
  await ensureCoreContentDatabase();
  expect(getChapterKeyFiguresSync("John", 3)).toEqual([
    { personId: "person:Nicodemus", title: "Nicodemus", mentionCount: 3 },
    { personId: "person:John", title: "John", mentionCount: 0 },
  ]);
  expect(getChapterKeyFiguresSync("Genesis", 1)).toBe(getChapterKeyFiguresSync("Gen", 1));
  expect(getChapterKeyFiguresSync("Gen", 2)).toEqual([]);
  expect(getChapterKeyFiguresSync("", 1)).toEqual([]);
  expect(getChapterKeyFiguresSync("John", Number.NaN)).toEqual([]);
});
