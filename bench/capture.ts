import { openChapter, selectVerses } from "../e2e/reader/steps";
import { openComposer } from "../e2e/search/steps";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { measureKeys } from "../e2e/support/key-cost";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

const THOUGHT = "A lamp shows the next step and no more, and that is enough for a walk by night.";

export const captureBenchmarks: readonly Benchmark[] = [
  {
    name: "a key in the capture input over Psalms 119: script time, and rows drawn again",
    limit: "8 ms and 0",
    run: () =>
      inInstalledApp(async (page) => {
        await openChapter(page, "Psalms", 119);
        await selectVerses(page, 1);
        await (await openComposer(page)).noteMode.click();
        const rows = page.getByTestId(/^scripture-verse-row-/);
        const { times, redrawn } = await measureKeys(page, THOUGHT, rows);
        return `${formatMilliseconds(median(times))} and ${redrawn}`;
      }),
  },
];
