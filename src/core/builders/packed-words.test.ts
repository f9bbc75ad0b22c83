import { expect, test } from "vitest";
import type { BibleVerseRun } from "../../contracts/scripture-chapter";
import { packWords, unpackWords } from "./packed-words";

const plain = (text: string): BibleVerseRun => ({ kind: "plain", text });
const word = (text: string, key: string, more = {}): BibleVerseRun => ({
  kind: "lexicon",
  text,
  key,
  ...more,
});
const words = (...pairs: readonly (readonly [lexiconId: string, surface: string])[]) =>
  pairs.map(([lexiconId, surface]) => ({ lexiconId, surface }));

test.each([
  [
    "a name without a run, and a word in two parts",
    {
      runs: [
        plain("David "),
        word("went", "H5927", { c: "v" }),
        plain(" straight "),
        word("up", "H5927", { c: "v" }),
      ],
      words: words(["H1732", "David"], ["H5927", "went up"]),
    },
  ],
  [
    "a word that occurs twice, once only as a name",
    {
      runs: [word("Man", "H120", { c: "n", o: 1 }), plain(", said Adam’s "), word("son", "H1121")],
      words: words(["H120", "Adam"], ["H120", "Man"], ["H1121", "son"]),
    },
  ],
  [
    "two words in the reverse order, one of them represented by other English",
    {
      runs: [word("cut", "H3772", { c: "v" }), plain(" it "), word("shall", "H1961")],
      words: words(["H1961", "shall"], ["H3772", "cut off"]),
    },
  ],
  ["no text", { runs: [], words: words(["H1732", "David"]) }],
  ["no word", { runs: [plain("Selah")], words: [] }],
])("a verse is the same when it is unpacked: %s", (_, verse) => {
  const text = verse.runs.map((run) => run.text).join("");
  const packed = packWords(verse.runs, verse.words);
  expect(unpackWords(packed, text)).toEqual(verse);
});
