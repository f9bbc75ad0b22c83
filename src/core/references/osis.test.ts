import { expect, test } from "vitest";
import { formatOsisReference, parseOsisRange } from "./osis";

test.each([
  ["Gen.1.1", "Genesis 1:1"],
  ["Gen.1.1-3", "Genesis 1:1-3"],
  ["Gen.1.1-Gen.1.5", "Genesis 1:1-5"],
  ["Gen.1.31-Gen.2.3", "Genesis 1:31-2:3"],
  ["Gen.50.26-Exod.1.1", "Genesis 50:26-Exodus 1:1"],
  ["Tob.1.1", "Tob 1:1"],
  ["Gen.1", "Gen.1"],
  ["Gen 1:1", "Gen 1:1"],
])("%s is written %s", (range, expected) => {
  expect(formatOsisReference(range)).toBe(expected);
});

test("a range keeps the book and chapter it starts in", () => {
  expect(parseOsisRange("Gen.1.31-Exod.2.3")).toEqual({
    bookOsis: "Gen",
    chapter: 1,
    verseStart: 31,
    verseEnd: 3,
  });
  expect(parseOsisRange("Gen.1.1")).toEqual({ bookOsis: "Gen", chapter: 1, verseStart: 1 });
});
