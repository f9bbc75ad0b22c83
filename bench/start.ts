import { mkdtemp, readFile, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { gzipSync } from "node:zlib";
import { type BrowserContext, chromium, type Page } from "playwright-core";
import { build } from "vite";
import { serveLibraryApp } from "../e2e/library-app/serve";
import { originOf } from "../e2e/serve-page";
import { ensureChromium } from "../scripts/browser.mjs";
import { serveFolder } from "../scripts/serve.mjs";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

// The built app in a real browser, from the address to a chapter that can be read.

const LATER_STARTS = 7;
const NOTES = 5000;
const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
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
  const folder = await mkdtemp(join(tmpdir(), "bench-start-"));
  const app = join(folder, "app");
  await build({
    root: fileURLToPath(new URL("..", import.meta.url)),
    logLevel: "error",
    build: { outDir: app },
  });
  const server = await serveFolder(app, 0);
  const url = `${originOf(server)}/bible/John/3`;
  const start = async (page: Page): Promise<number> => {
    await page.goto(url);
    return (await page.waitForFunction(OPENED)).jsonValue() as Promise<number>;
  };
  try {
    const { first, scripts, reload } = await inBrowser(folder, async (page) => {
      const first = await start(page);
      const scripts: string[] = await page.evaluate(
        "performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname)",
      );
      await page.waitForFunction("navigator.serviceWorker.controller !== null");
      const reloads: number[] = [];
      while (reloads.length < LATER_STARTS) reloads.push(await start(page));
      return { first, scripts, reload: Math.min(...reloads) };
    });
    const later: number[] = [];
    while (later.length < LATER_STARTS) later.push(await inBrowser(folder, start));
    const sizes = scripts
      .filter((path) => path.endsWith(".js"))
      .map(async (path) => gzipSync(await readFile(join(app, path))).length);
    const scriptBytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
    return { first, reload, later: Math.min(...later), scriptBytes };
  } finally {
    server.close();
    await rm(folder, { recursive: true, force: true });
  }
}

/** The profile stays in the folder; the browser itself is a new one each time. */
async function inBrowser<T>(folder: string, work: (page: Page) => Promise<T>): Promise<T> {
  const browser: BrowserContext = await chromium.launchPersistentContext(join(folder, "profile"), {
    executablePath: ensureChromium(),
    ...PHONE,
  });
  try {
    return await work(browser.pages()[0] ?? (await browser.newPage()));
  } finally {
    await browser.close();
  }
}

async function measureNoteSave(): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), "bench-notes-"));
  try {
    return await inBrowser(folder, async (page) => {
      const server = await serveLibraryApp();
      await page.goto(`${server.origin}/bible/John/3`);
      await page.waitForFunction(OPENED);
      await server.hook(page, "writeNotes", NOTES);
      await server.hook(page, "timeSaves", 100);
      return formatMilliseconds(median(await server.hook(page, "timeSaves", 100)));
    });
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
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
    limit: "250 KB",
    run: figure(({ scriptBytes }) => `${(scriptBytes / 1000).toFixed(0)} KB`),
  },
  { name: "saving a note beside 5,000 others", limit: "10 ms", run: measureNoteSave },
];
