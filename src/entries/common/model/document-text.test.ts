import { expect, test } from "vitest";
import { getAttributionLabels, isSectionTitleHidden } from "./document-text";

test.each([
  ["Overview", undefined, true],
  ["Overview of the book", undefined, false],
  ["ABEL’S  gift!", "Abel's Gift", true],
  ["Early life", "Abel's Gift", false],
  ["אָב", undefined, false],
  ["ἀγάπη", "אָב", false],
  ["* * *", undefined, false],
])("the heading %j on the page %j is hidden: %s", (title, pageTitle, isHidden) => {
  expect(isSectionTitleHidden(title, pageTitle)).toBe(isHidden);
});

test("an attribution names article and source, each once", () => {
  const sourceAttribution = [
    { source: " Easton ", articleTitle: "Abel" },
    { source: "Tyndale", articleTitle: "Tyndale " },
    { source: "Easton", articleTitle: " Abel" },
    { source: " " },
  ];
  expect(getAttributionLabels({ resourceCode: "X", sourceAttribution })).toEqual([
    "Abel · Easton",
    "Tyndale",
  ]);
});

test("without an attribution the collection is named", () => {
  expect(getAttributionLabels({ resourceCode: "TyndaleBibleDictionary" })).toEqual([
    "Tyndale Bible Dictionary",
  ]);
  expect(getAttributionLabels({ resourceCode: "X", sourceAttribution: [] })).toEqual(["X"]);
});
