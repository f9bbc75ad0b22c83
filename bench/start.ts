import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import type { Page } from "@playwright/test";
import { serveLibraryApp } from "../e2e/packs/steps";
import { appOrigin, buildApp } from "../e2e/support/app";
import { inBrowser } from "../e2e/support/bench-browser";
import { createProfile } from "../e2e/support/browser";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

// The built app in a real browser, from the address to a chapter that can be read.

const LATER_STARTS = 7;
const NOTES = 5000;
const OPENED = `document.querySelector("[data-testid=chapter]") !== null
  && document.querySelector("[data-testid=brand-startup-cover]") === null && performance.now()`;

interface Starts {
  readonly first: number;
  readonly reload: number;
  readonly later: number;
  readonly scriptBytes: number;
}

let starts: Promise<Starts> | null = null;

async function measureStarts(): Promise<Starts> {
  const [app, origin] = [await buildApp(), await appOrigin()];
  const profile = createProfile(null);
  const start = async (page: Page): Promise<number> => {
    await page.goto(`${origin}/bible/John/3`);
    return Number(await (await page.waitForFunction(OPENED)).jsonValue());
  };
  const { first, scripts, reload } = await inBrowser(async (page) => {
    const first = await start(page);
    const scripts: string[] = await page.evaluate(
      "performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname)",
    );
    await page.waitForFunction("navigator.serviceWorker.controller !== null");
    const reloads: number[] = [];
    while (reloads.length < LATER_STARTS) reloads.push(await start(page));
    return { first, scripts, reload: Math.min(...reloads) };
  }, profile);
  const later: number[] = [];
  while (later.length < LATER_STARTS) later.push(await inBrowser(start, profile));
  const sizes = scripts
    .filter((path) => path.endsWith(".js"))
    .map(async (path) => gzipSync(await readFile(join(app, path))).length);
  const scriptBytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  return { first, reload, later: Math.min(...later), scriptBytes };
}

function measureNoteSave(): Promise<string> {
  return inBrowser(async (page) => {
    const server = await serveLibraryApp();
    await page.goto(`${server.origin}/bible/John/3`);
    await page.waitForFunction(OPENED);
    await server.hook(page, "writeNotes", NOTES);
    await server.hook(page, "timeSaves", 100);
    return formatMilliseconds(median(await server.hook(page, "timeSaves", 100)));
  });
}

const figure = (read: (measured: Starts) => string) => async () => {
  starts ??= measureStarts();
  return read(await starts);
};

export const startBenchmarks: readonly Benchmark[] = [
  {
    name: "first start to the first chapter, with the whole library",
    limit: "10 s",
    run: figure(({ first }) => `${(first / 1000).toFixed(2)} s`),
  },
  {
    name: "later start to the first chapter, in a new browser",
    limit: "1.5 s",
    run: figure(({ later }) => `${(later / 1000).toFixed(2)} s`),
  },
  {
    name: "the same after a reload",
    limit: "1.5 s",
    run: figure(({ reload }) => `${(reload / 1000).toFixed(2)} s`),
  },
  {
    name: "first screen's script with its workers, compressed",
    limit: "300 KB",
    run: figure(({ scriptBytes }) => `${(scriptBytes / 1000).toFixed(0)} KB`),
  },
  { name: "saving a note beside 5,000 others", limit: "10 ms", run: measureNoteSave },
];
