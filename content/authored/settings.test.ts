import { expect, test } from "vitest";
import { isValidChapter, osisToBookName } from "../../src/core/books";
import { SETTINGS } from "./settings";

test("no chapter has two settings, nor more places than its map shows", () => {
  const chapters = Object.keys(SETTINGS).flatMap((passage) => {
    const [, book = "", first, last = first] = /^(\w+) (\d+)(?:-(\d+))?$/u.exec(passage) ?? [];
    const length = Number(last) - Number(first) + 1;
    expect(length, passage).toBeGreaterThan(0);
    return Array.from({ length }, (_, index) => `${osisToBookName(book)} ${Number(first) + index}`);
  });
  const exists = (place: string) => {
    const end = place.lastIndexOf(" ");
    return isValidChapter(place.slice(0, end), Number(place.slice(end)));
  };
  expect(chapters.filter((chapter) => !exists(chapter))).toEqual([]);
  expect(new Set(chapters).size).toBe(chapters.length);
  expect(Object.values(SETTINGS).filter((places) => places.split(", ").length > 4)).toEqual([]);
});
