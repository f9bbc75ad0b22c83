import { expect, test } from "vitest";
import { compareText, truncateText } from "./text";

test.each([
  ["  In the \n\t beginning ", 20, "In the beginning"],
  ["In the beginning", 16, "In the beginning"],
  ["In the beginning", 15, "In the beginni…"],
  ["In the beginning", 8, "In the…"],
  ["God so loved the world, that he gave", 26, "God so loved the world…"],
  ["Amen", 1, "…"],
  ["abc😀def", 5, "abc…"],
  ["abc😀def", 6, "abc😀…"],
])("%j cut to %i is %j", (text, maxLength, expected) => {
  expect(truncateText(text, maxLength)).toBe(expected);
});

test("titles are ordered as people read them", () => {
  expect(["Zion", "élan", "Elam", "abel"].sort(compareText)).toEqual([
    "abel",
    "Elam",
    "élan",
    "Zion",
  ]);
});
