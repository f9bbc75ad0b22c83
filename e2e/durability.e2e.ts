import type { Page } from "playwright-core";
import { expect, type Journey, type JourneyContext } from "./journey";
import { inFolder, killBrowser } from "./lasting-browser";
import { openStoragePage, step } from "./storage-page/serve";

export const journeys: readonly Journey[] = [
  { name: "What was saved outlives a killed browser", run: inFolder(surviveKill) },
  { name: "A full device refuses a note and loses none", run: inFolder(surviveFullDevice) },
  { name: "One window at a time, and a later one can take over", run: takeOver },
  { name: "A database worker that dies is started again once", run: surviveDeadWorker },
  { name: "A database worker that dies again at once is given up", run: surviveDeadSuccessor },
  { name: "Reads are answered while long jobs run", run: inFolder(readBesideJobs) },
  { name: "A browser that cannot keep the library says why", run: explainFailure },
];

async function openLasting(context: JourneyContext, folder: string): Promise<Page> {
  const page = await (await context.launchPersistent(folder)).newPage();
  await openStoragePage(page);
  return page;
}

async function surviveKill(context: JourneyContext, folder: string): Promise<void> {
  let page = await openLasting(context, folder);
  expect((await step(page, "journalMode")) === "wal", "the notes have no write-ahead log");
  expect((await step(page, "keepsFiles")).join() === "b.txt", "the written file is not listed");
  expect(await step(page, "download", "/"), "the download has another size than its file");
  expect((await step(page, "add", 50)) === 50, "the notes were not added");
  await killBrowser(folder);

  page = await openLasting(context, folder);
  expect((await step(page, "count")) === 50, "committed notes are missing after a kill");
  const kept = await step(page, "readsFiles");
  expect(kept.join() === "γράμμα,text", "a written file or text is missing after a kill");
  await step(page, "addWithoutCommit", 50);
  await killBrowser(folder);

  page = await openLasting(context, folder);
  expect((await step(page, "count")) === 50, "half a transaction was kept");
  expect((await step(page, "integrity")) === "ok", "the database is damaged");
  await page.context().close();
}

async function surviveFullDevice(context: JourneyContext, folder: string): Promise<void> {
  const page = await openLasting(context, folder);
  await step(page, "add", 10);
  const devtools = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await devtools.send("Storage.overrideQuotaForOrigin", { origin, quotaSize: 1_000_000 });
  const refused = await step(page, "tryToAdd", 5_000_000);
  expect(refused === "database or disk is full", `a full device said: ${refused}`);
  expect((await step(page, "count")) === 10, "notes are missing after a full device");
  await devtools.send("Storage.overrideQuotaForOrigin", { origin });
  expect((await step(page, "tryToAdd", 5_000_000)) === "done", "no note fits after making room");
  expect((await step(page, "integrity")) === "ok", "the database is damaged");
  await page.context().close();
}

async function takeOver(context: JourneyContext): Promise<void> {
  const browser = await context.newContext();
  const first = await browser.newPage();
  await openStoragePage(first);
  await step(first, "add", 5);
  const second = await browser.newPage();
  await openStoragePage(second);
  const state = await step(second, "started");
  expect(state === "open-elsewhere", `the second window says ${JSON.stringify(state)}`);
  expect((await step(first, "add", 1)) === 6, "the first window stopped too early");
  expect((await step(second, "takeOver")) === "ready", "the second window did not take over");
  expect((await step(second, "count")) === 6, "the second window misses notes");
  await first.getByText("handed over").waitFor();
  const refused = await step(first, "tryToRead");
  expect(refused.includes("another window"), `the first window says: ${refused}`);
}

async function surviveDeadWorker(context: JourneyContext): Promise<void> {
  const page = await context.newPage();
  // Ends a worker as the system does when memory runs short: nobody is told.
  await page.addInitScript(`
    const workers = [];
    const RealWorker = Worker;
    Worker = class extends RealWorker { constructor(...values) { super(...values); workers.push(this); } };
    globalThis.endWorker = () => workers.at(-1).terminate();
  `);
  await openStoragePage(page);
  await step(page, "add", 5);
  await page.evaluate("endWorker()");
  await page.waitForFunction("steps.tryToRead() === 'done'", null, { polling: 100 });
  expect((await step(page, "journalMode")) === "wal", "the settings of the database are lost");
  expect((await step(page, "add", 1)) === 6, "notes are missing after a new worker");
  await page.evaluate("endWorker()");
  await page.getByText("has stopped twice").waitFor();
  expect((await step(page, "tryToRead")).includes("stopped twice"), "a lost database gave rows");
}

async function surviveDeadSuccessor(context: JourneyContext): Promise<void> {
  const page = await context.newPage();
  // The second worker ends as soon as it is ready, before it has opened anything.
  await page.addInitScript(`
    const workers = [];
    const RealWorker = Worker;
    Worker = class extends RealWorker {
      constructor(...values) {
        super(...values);
        if (workers.push(this) === 2) this.addEventListener("message", () => this.terminate());
      }
    };
    globalThis.endWorker = () => workers[0].terminate();
  `);
  await openStoragePage(page);
  await step(page, "add", 1);
  await page.evaluate("endWorker()");
  await page.getByText("has stopped twice").waitFor();
  expect((await step(page, "tryToRead")).includes("stopped twice"), "a lost database gave rows");
}

async function readBesideJobs(context: JourneyContext, folder: string): Promise<void> {
  const page = await openLasting(context, folder);
  await step(page, "add", 1);
  expect(await step(page, "largeAnswer", 20), "a large answer was cut");
  const waits = await step(page, "longestWaits", 40_000);
  for (const [job, { longest, whole }] of Object.entries(waits)) {
    // A share of the whole, because a busy machine is slow in everything.
    expect(
      longest < Math.max(200, whole / 2),
      `a read waited ${longest} ms for a ${job} of ${whole} ms`,
    );
  }
  await page.context().close();
}

async function explainFailure(context: JourneyContext): Promise<void> {
  const page = await context.newPage();
  await page.addInitScript("delete Navigator.prototype.storage");
  await openStoragePage(page);
  const failure = await step(page, "started");
  expect(
    typeof failure === "object" && failure.kind === "no-private-files",
    `without private files it says ${JSON.stringify(failure)}`,
  );
  const whole = await context.newPage();
  await openStoragePage(whole);
  expect((await step(whole, "damage")) === "file is not a database", "a damaged file gave rows");
}
