import { openStoragePage, step } from "../e2e/storage/steps";
import { inBrowser } from "../e2e/support/bench-browser";
import { type Benchmark, formatMilliseconds } from "./benchmark";

type Timings = Awaited<ReturnType<typeof measureInBrowser>>;
let timings: Promise<Timings> | null = null;

function measureInBrowser() {
  return inBrowser(async (page) => {
    await openStoragePage(page);
    // The first round warms the engine up.
    await step(page, "timings");
    return step(page, "timings");
  });
}

const figure = (name: keyof Timings) => async () => {
  timings ??= measureInBrowser();
  return formatMilliseconds((await timings)[name]);
};

export const sqliteBenchmarks: readonly Benchmark[] = [
  { name: "smallest query from a page", limit: "0.1 ms", run: figure("smallest") },
  { name: "a chapter of 60 KB from a page", limit: "2 ms", run: figure("chapter") },
  { name: "one written and flushed row from a page", limit: "5 ms", run: figure("write") },
];
