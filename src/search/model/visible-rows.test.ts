import { expect, test } from "vitest";
import { getComposerSeed } from "./visible-rows";

test.each([
  ["John 3:16 means so much", "John 3:16 means so much"],
  ["acts 2: they had all things in common", "acts 2: they had all things in common"],
  [" grace ", "grace"],
  ["John 3, verse 16", ""],
  ["Daniel", ""],
  ["Genesis 51", ""],
])("a thought that begins with %j keeps %j", (typed, seed) => {
  expect(getComposerSeed(typed)).toBe(seed);
});
