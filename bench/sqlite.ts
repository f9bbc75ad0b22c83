import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { openStoragePage, step } from "../e2e/storage-page/serve";
import { ensureChromium } from "../scripts/browser.mjs";
import { type Benchmark, formatMilliseconds } from "./benchmark";

type Timings = Awaited<ReturnType<typeof measureInBrowser>>;
let timings: Promise<Timings> | null = null;

async function measureInBrowser() {
  const folder = await mkdtemp(join(tmpdir(), "bench-"));
  const browser = await chromium.launchPersistentContext(folder, {
    executablePath: ensureChromium(),
  });
  try {
    const page = await browser.newPage();
    await openStoragePage(page);
    // The first round warms the engine up.
    await step(page, "timings");
    return await step(page, "timings");
  } finally {
    await browser.close();
    await rm(folder, { recursive: true, force: true });
  }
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
