import { expect, test } from "vitest";
import { formatSourceLabel } from "./sources";

test.each([
  ["TyndaleStudyNotesThemes", "Aquifer Study Notes"],
  ["DictionaryOfBibleThemes", "Dictionary of Bible Themes"],
  ["MatthewHenryComplete", "Matthew Henry"],
  ["constructor", "constructor"],
  ["", "Its own name"],
])("a source of the collection %j is called %j", (resourceCode, label) => {
  expect(formatSourceLabel({ source: "Its own name", resourceCode })).toBe(label);
});
