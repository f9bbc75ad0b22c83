import { expect, it } from "vitest";
import { buildChapterBlocks } from "./chapter-blocks";
import { readChapterPlace } from "./chapter-place";

const line = (at: number, indent: number) => ({ at, kind: "line", indent }) as const;
const paragraph = (at: number, indent = 0) => ({ at, kind: "paragraph", indent }) as const;

it("sets prose that runs on, poetry in its lines, and what stands above them", () => {
  const blocks = buildChapterBlocks([
    {
      verse: 1,
      textHtml: "",
      runs: [
        { kind: "plain", text: "He said, " },
        { kind: "lexicon", text: "“Sing”", key: "H7891" },
      ],
      headings: [{ text: "A Song", level: 1 }],
      superscription: "Of David.",
      breaks: [paragraph(0)],
    },
    {
      verse: 2,
      textHtml: "and <i>they</i> sang: Holy, holy is He",
      breaks: [paragraph(15, 1), line(28, 2)],
    },
    { verse: 3, textHtml: "for ever.", breaks: [] },
  ]);
  expect(blocks).toEqual([
    { kind: "heading", level: 1, text: "A Song" },
    { kind: "superscription", text: "Of David." },
    {
      kind: "paragraph",
      pieces: [
        { verse: 1, text: "He said, “Sing”", isFirst: true },
        { verse: 2, text: "and they sang:", isFirst: true },
      ],
    },
    {
      kind: "line",
      indent: 1,
      startsStanza: true,
      pieces: [{ verse: 2, text: "Holy, holy is", isFirst: false }],
    },
    {
      kind: "line",
      indent: 2,
      startsStanza: false,
      pieces: [
        { verse: 2, text: "He", isFirst: false },
        { verse: 3, text: "for ever.", isFirst: true },
      ],
    },
  ]);
});

it.each([
  [{ book: "Psalms", chapter: "119", verse: "105" }, ["Psalms", 119, { first: 105, last: 105 }]],
  [{ book: "John", chapter: "3", verses: "18-16" }, ["John", 3, { first: 16, last: 18 }]],
  [{ book: "psalm", chapter: "23", verse: "x" }, ["Psalms", 23, null]],
  [{ book: "1Cor", chapter: "13" }, ["1 Corinthians", 13, null]],
  [{ book: "John", chapter: "22" }, null],
  [{ book: "John", chapter: "1.5" }, null],
  [{ book: "constructor", chapter: "1" }, null],
])("reads the place %j", (params: Readonly<Record<string, string>>, expected) => {
  const place = readChapterPlace((name) => params[name] ?? null);
  expect(place && [place.book, place.chapter, place.verses]).toEqual(expected);
});
