import { expect, it } from "vitest";
import { readChapterPlace } from "./chapter-route";
import { parseVerseFocusRanges } from "./focus-ranges";

it.each([
  [null, null, "Genesis 1", true, null, "Genesis 2"],
  ["1Cor", "13", "1 Corinthians 13", true, "1 Corinthians 12", "1 Corinthians 14"],
  ["psalm", "150", "Psalm 150", true, "Psalms 149", "Proverbs 1"],
  ["Revelation", "22", "Revelation 22", true, "Revelation 21", null],
  ["John", "99", "John 99", false, "John 21", "Acts 1"],
  ["John", "abc", "John", false, "Luke 24", "John 1"],
  ["John", "1.5", "John", false, "Luke 24", "John 1"],
  ["100%", "2", "100% 2", false, null, null],
  ["constructor", "1", "constructor 1", false, null, null],
])("reads %s/%s as %s", (book, chapter, ...expected) => {
  const { label, exists, previous, next } = readChapterPlace(book, chapter);
  const neighbours = [previous, next].map((place) => place && `${place.book} ${place.chapter}`);
  expect([label, exists, ...neighbours]).toEqual(expected);
});

it.each([
  [null, "9, 5-3,x,9", "9-9 3-5 9-9"],
  ["4", "3 - 5", "4-4"],
  ["12a", null, "12-12"],
  [null, "0", "1-1"],
  ["0", null, ""],
  ["__none__", "__none__", ""],
])("focuses verse=%s verses=%s on %j", (verse, verses, expected) => {
  const ranges = parseVerseFocusRanges(verse, verses);
  expect(ranges.map(({ start, end }) => `${start}-${end}`).join(" ")).toBe(expected);
});
