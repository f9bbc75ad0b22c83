import { expect, it } from "vitest";
import { formatShortReference } from "./short-reference";
import { toSuperscriptDigits } from "./superscript";

it.each([
  ["Genesis 1:1-3", "Gen 1:1-3"],
  [" Romans 8:28 ", "Rom 8:28"],
  ["@Romans 8:28", "Rom 8:28"],
  ["Genesis 1:3-1", "Gen 1:3"],
  ["1 John 3", "1 John 3"],
  ["Song of Solomon 2", "Song 2"],
  ["Psalms 119", "Ps 119"],
  ["my thoughts 3", "my thoughts 3"],
  ["  ", ""],
  [undefined, ""],
])("shortens %j to %j", (text, expected) => {
  expect(formatShortReference(text)).toBe(expected);
});

it("raises digits and leaves the rest", () => {
  expect(toSuperscriptDigits(105)).toBe("¹⁰⁵");
  expect(toSuperscriptDigits("v. 2-3a")).toBe("v. ²-³a");
});
