import { gzipSync } from "node:zlib";
import { expect, test } from "vitest";
import { beginFirstVisit } from "../testing/first-visit";
import { fetchChapterFile } from "./chapter-files";

test("a chapter's studies can be read whether or not the browser has already unpacked them", async () => {
  const studies = { book: "John", chapter: 1, records: ["φῶς"] };
  const text = JSON.stringify(studies);
  const answers = [new Uint8Array(gzipSync(text)), text];
  await beginFirstVisit(answers);
  while (answers.length > 0) expect(await fetchChapterFile("John", 1, "studies")).toEqual(studies);
});
