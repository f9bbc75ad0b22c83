import { expect, test } from "vitest";
import type { Bible, BibleHeading, BibleVerse } from "../pipeline/types";
import { chapterStudyRows } from "./chapter-studies";

const heading = (text: string, level = 1): BibleHeading => ({ text, level, parallels: [] });

function studyOf(headings: Readonly<Record<number, BibleHeading[]>>) {
  const verses = [1, 2, 3, 4, 5].map(
    (verse): BibleVerse => ({
      osis: `Ruth.2.${verse}`,
      verse,
      text: "",
      headings: headings[verse] ?? [],
      superscription: null,
      footnotes: [],
      breaks: [],
    }),
  );
  const chapters = [{ chapter: 2, verses }];
  const bible: Bible = {
    name: "Test",
    label: "T",
    sourceId: "bsb",
    books: [{ osis: "Ruth", num: 8, name: "Ruth", chapters }],
    verses: new Map(),
  };
  const entities = { figuresByChapter: new Map(), settingsByChapter: new Map() };
  const [row] = chapterStudyRows(bible, entities, { notes: [] });
  return JSON.parse(String(row?.payload_json));
}

test("a chapter is divided by its highest headings, and the lower ones become steps", () => {
  const study = studyOf({
    1: [heading("Ruth Gleans")],
    2: [heading("A Detail", 2)],
    4: [heading("Boaz"), heading("Evening")],
  });
  expect(study.sections).toEqual([
    { startVerse: 1, endVerse: 3, title: "Ruth Gleans" },
    { startVerse: 4, endVerse: 4, title: "Boaz" },
    { startVerse: 4, endVerse: 5, title: "Evening" },
  ]);
  expect(study.outline[0].beats).toEqual([
    { startVerse: 2, title: "A Detail", level: 2, source: "usfm" },
  ]);
});

test("a text without headings still has one section", () => {
  const study = studyOf({});
  expect(study.title).toBe("Ruth 2");
  expect(study.sections).toMatchObject([
    { startVerse: 1, endVerse: 5, title: "In the field of Boaz" },
  ]);
});
