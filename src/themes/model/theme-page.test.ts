import { expect, test } from "vitest";
import { buildRichDocument } from "../../core/rich-document/build";
import { getArticlePreview } from "./article";
import { formatCompactPassageReference, formatPassageReference } from "./passage-forms";

test.each([
  ["Gen", [1, 1, 1, 1], "Genesis 1:1", "1:1"],
  ["1Cor", [13, 4, 13, 7], "1 Corinthians 13:4–7", "13:4–7"],
  ["Gen", [1, 5, 2, 5], "Genesis 1:5–2:5", "1:5–2:5"],
  ["Xyz", [1, 1, 1, 1], "Xyz 1:1", "1:1"],
] as const)("a passage of %s at %j reads %s", (bookOsis, ends, full, compact) => {
  const [chapterStart, verseStart, chapterEnd, verseEnd] = ends;
  const passage = { bookOsis, chapterStart, verseStart, chapterEnd, verseEnd };
  expect(formatPassageReference(passage)).toBe(full);
  expect(formatCompactPassageReference(bookOsis, passage)).toBe(compact);
  expect(formatCompactPassageReference("Rev", passage)).toBe(full);
});

test.each([
  ["<h2>Love</h2><p>God  is love. It lasts.</p><p>More.</p>", "God is love. It lasts."],
  ["<ul><li>First</li><li>Second</li></ul>", "First"],
  ["", ""],
])("the article %j is previewed as %j", (html, preview) => {
  expect(getArticlePreview(buildRichDocument({ html }))).toBe(preview);
});
