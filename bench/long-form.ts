import type { Page } from "@playwright/test";
import type * as steps from "../e2e/entries/page/measure";
import { openEntry, openWithoutSubjects, railOf } from "../e2e/entries/steps";
import { waitForBackgroundWork } from "../e2e/start/steps";
import { inBrowser, inInstalledApp } from "../e2e/support/bench-browser";
import { measureKeys } from "../e2e/support/key-cost";
import { createStepRunner, openTestPage } from "../e2e/support/test-page";
import { getResourceEntryById } from "../src/repositories/catalogue/resources";
import { type Benchmark, compare, median } from "./benchmark";
import { withLibrary } from "./benchmark-library";

const step = createStepRunner<typeof steps>();
const TURNS = 31;
const THOUGHT = "He was a shepherd before he was a king, and the better king for having been one.";

export const longFormBenchmarks: readonly Benchmark[] = [
  {
    name: "The article on David with sentences to select, against without",
    limit: "2 ×",
    run: () => timeDavid().then(({ marking, plain }) => compare(median(marking), median(plain))),
  },
  {
    name: "Extending a selection in the article on David, against drawing it",
    limit: "0.15 ×",
    run: () =>
      timeDavid().then(({ extending, marking }) => compare(median(extending), median(marking))),
  },
  {
    name: "A key in the rail over the article on David, against over a note of a few lines",
    limit: "1.5 ×",
    run: () =>
      inInstalledApp(async (page) =>
        compare(await timeKeys(page, "tyndale:David"), await timeKeys(page, "note:9998")),
      ),
  },
];

async function timeDavid() {
  const html = (await withLibrary(() => getResourceEntryById("tyndale:David")))?.bodyHtml;
  if (!html) throw new Error("This library has no article on David.");
  return inBrowser(async (page) => {
    await openTestPage(page, "entries");
    await page.waitForFunction("globalThis.steps");
    return step(page, "timeArticle", html, TURNS);
  });
}

async function timeKeys(page: Page, resourceId: string): Promise<number> {
  const { body } = await openEntry(page, "/");
  await waitForBackgroundWork(page);
  await openWithoutSubjects(page, `/resource/${resourceId}`);
  await railOf(page, "resource").field.click();
  const { times, redrawn } = await measureKeys(page, THOUGHT, body.locator("span"));
  if (redrawn > 0) throw new Error(`Typing drew ${redrawn} texts of the page again.`);
  return median(times);
}
