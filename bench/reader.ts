import type * as steps from "../e2e/reader/page/measure";
import { inBrowser } from "../e2e/support/bench-browser";
import { createStepRunner, openTestPage } from "../e2e/support/test-page";
import { applyUnderlineDensity, buildVerseTokens } from "../src/reader/verse/model/tokens";
import { cutVerseLines } from "../src/reader/verse/model/verse-lines";
import { getScriptureChapterSync } from "../src/repositories/scripture/scripture-repository";
import { type Benchmark, formatMilliseconds, measure } from "./benchmark";
import { withLibrary } from "./benchmark-library";

const step = createStepRunner<typeof steps>();

export const readerBenchmarks: readonly Benchmark[] = [
  opening("John", 3, "15 ms"),
  opening("Psalms", 119, "60 ms"),
  drawing("John", 3),
  drawing("Psalms", 119),
  {
    name: "rows of Psalms 119 drawn again when a verse is selected, and while scrolling",
    limit: "1 and 0",
    run: () =>
      inBrowser(async (page) => {
        await openTestPage(page, "reader");
        await page.waitForFunction("globalThis.steps");
        const chapter = await withLibrary(() => readChapter("Psalms", 119));
        const { selecting, scrolling } = await step(page, "countRowsDrawn", chapter);
        return `${selecting} and ${scrolling}`;
      }),
  },
];

function opening(book: string, chapter: number, limit: string): Benchmark {
  const open = () =>
    readChapter(book, chapter).verses.map(({ textHtml, runs, breaks }) =>
      cutVerseLines(applyUnderlineDensity(buildVerseTokens(textHtml, runs), "key"), breaks),
    );
  return {
    name: `reading, parsing and tokenising ${book} ${chapter}`,
    limit,
    run: () => withLibrary(() => formatMilliseconds(measure(open, 20))),
  };
}

function drawing(book: string, chapter: number): Benchmark {
  return {
    name: `${book} ${chapter} up to its first paint, against its words as bare spans`,
    limit: "1.5 ×",
    run: () =>
      inBrowser(async (page) => {
        await openTestPage(page, "reader");
        await page.waitForFunction("globalThis.steps");
        const data = await withLibrary(() => readChapter(book, chapter));
        return `${(await step(page, "compareDrawing", data, 32)).toFixed(2)} ×`;
      }),
  };
}

function readChapter(book: string, chapter: number) {
  const data = getScriptureChapterSync(book, chapter);
  if (!data) throw new Error("The library is not open.");
  return data;
}
