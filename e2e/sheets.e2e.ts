import type { Page } from "playwright-core";
import { findAccessibilityFaults } from "./accessibility";
import { openGallery } from "./gallery-page/serve";
import { expect, type Journey } from "./journey";
import { createFinger } from "./touch";

export const journeys: readonly Journey[] = [
  {
    name: "A sheet follows the finger, and nothing is drawn anew meanwhile",
    run: async ({ newPage }) => dragSheet(await newPage()),
  },
  {
    name: "A sheet can be used without a finger",
    run: async ({ newPage }) => useByKeyboard(await newPage()),
  },
  {
    name: "Sheets keep their order however quickly they are asked",
    run: async ({ newPage }) => hurry(await newPage({ reducedMotion: "reduce" })),
  },
  {
    name: "Screens, sheets, bars and the shelf lie in their order",
    run: async ({ newPage }) => compareLayers(await newPage()),
  },
  {
    name: "A shelf rests, rises by its head and comes back to rest",
    run: async ({ newPage }) => useShelf(await newPage()),
  },
];

const SETTLED = 60;
const SHEET = { within: "[role=dialog]", contrast: true };

/** Where the top edge of a sheet is, once it has not moved for a few frames. */
function restingTop(page: Page, sheet = page.getByRole("dialog").last()): Promise<number> {
  return sheet.evaluate(async (element) => {
    let known = Number.NaN;
    // In frames, not in time: a busy machine may not draw one for a while.
    for (let still = 0; still < 4; still += 1) {
      await new Promise(requestAnimationFrame);
      const { top } = element.getBoundingClientRect();
      if (top !== known) still = 0;
      known = top;
    }
    return known;
  });
}

/** React tells its developer tools of each commit, in every build. */
const COUNT_COMMITS = `
  globalThis.counter = { commits: 0 };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: () => { counter.commits += 1 },
    onCommitFiberUnmount: () => {},
  };`;

async function dragSheet(page: Page): Promise<void> {
  await page.addInitScript(COUNT_COMMITS);
  await openGallery(page);
  const takeCommits = () =>
    page.evaluate<number>("(() => { const n = counter.commits; counter.commits = 0; return n })()");
  await page.getByTestId("gallery-sheet-study").tap();
  const low = await restingTop(page);
  expect((await takeCommits()) > 0, "React's commits are not counted");

  const finger = await createFinger(page);
  const dialog = page.getByRole("dialog");
  const distances: number[] = [];
  await finger.down(195, low + 10);
  for (let step = 1; step <= 25; step += 1) {
    const y = low + 10 - step * 10;
    await finger.move(195, y);
    const top = await dialog.evaluate(
      (sheet) =>
        new Promise<number>((resolve) =>
          requestAnimationFrame(() => resolve(sheet.getBoundingClientRect().top)),
        ),
    );
    if (step > 2) distances.push(y - top);
  }
  const slip = Math.max(...distances) - Math.min(...distances);
  expect(slip < 1, `the sheet slipped ${slip} pixels under the finger`);
  await finger.up();
  const high = await restingTop(page);
  expect(high < 100, `released near the top, the sheet stands at ${high}`);

  await finger.down(195, high + 10);
  await finger.flick(195, high + 10, high + 142);
  expect((await restingTop(page)) === low, "a short flick down did not reach the lower detent");

  // Beside the buttons, which would show that they are touched.
  const last = page.getByTestId("gallery-page-table");
  await finger.down(8, 800);
  for (let step = 1; step <= 12; step += 1) {
    await finger.move(8, 800 - step * 30);
    await page.waitForTimeout(16);
  }
  await finger.up();
  await page.waitForTimeout(500);
  const box = await last.boundingBox();
  expect(box && box.y + box.height < 844, "the end of the content is out of reach");
  expect((await restingTop(page)) === low, "scrolling has moved the sheet");
  const commits = await takeCommits();
  expect(commits === 0, `React drew ${commits} times while the sheet was dragged and scrolled`);

  await page.touchscreen.tap(195, 120);
  await dialog.waitFor({ state: "detached" });
}

async function useByKeyboard(page: Page): Promise<void> {
  await openGallery(page);
  const opener = page.getByTestId("gallery-sheet-study");
  await opener.focus();
  await page.keyboard.press("Enter");
  const dialog = page.getByRole("dialog", { name: "The shepherd’s words" });
  const low = await restingTop(page);
  expect(await hasFocus(page), "the focus stayed outside the sheet");
  await page.keyboard.press("Tab");
  await page.keyboard.press("ArrowUp");
  await page.waitForTimeout(SETTLED);
  expect((await restingTop(page)) < low, "the sheet cannot be raised by keyboard");

  await page.getByTestId("gallery-page-valley").focus();
  await page.keyboard.press("Enter");
  await page.getByRole("heading", { name: "The valley" }).waitFor();
  expect(await hasFocus(page), "the focus was lost with the page that had it");
  await page.getByLabel("Go back").focus();
  await page.keyboard.press("Enter");
  await dialog.waitFor();

  await page.keyboard.press("Escape");
  await dialog.waitFor({ state: "detached" });
  await page.waitForTimeout(SETTLED);
  const isBack = await opener.evaluate((button) => button === document.activeElement);
  expect(isBack, "the focus did not come back to the button");

  for (const mode of ["gallery-light", "gallery-dark"]) {
    await page.getByTestId(mode).click();
    for (const name of ["study", "reading", "name", "capture"]) {
      await page.getByTestId(`gallery-sheet-${name}`).click();
      await restingTop(page);
      const faults = await findAccessibilityFaults(page, SHEET);
      expect(faults === "", `${name} in ${mode}: ${faults}`);
      await page.keyboard.press("Escape");
      await page.getByRole("dialog").waitFor({ state: "detached" });
    }
  }
}

async function hurry(page: Page): Promise<void> {
  await openGallery(page);
  const opener = page.getByTestId("gallery-sheet-reading");
  for (let round = 0; round < 4; round += 1) {
    await opener.tap();
    await page.getByRole("dialog").waitFor();
    await page.getByLabel("Close sheet").tap();
    await page.getByRole("dialog").waitFor({ state: "detached" });
  }
  await opener.tap();
  await page.getByTestId("gallery-sheet-over").tap();
  const upper = page.getByRole("dialog", { name: "Psalm 24" });
  await upper.waitFor();
  await page.keyboard.press("Escape");
  await upper.waitFor({ state: "detached" });
  expect((await page.getByRole("dialog").count()) === 1, "one Escape closed both sheets");
}

async function compareLayers(page: Page): Promise<void> {
  await openGallery(page);
  await page.getByTestId("gallery-sheet-capture").tap();
  await page.getByTestId("gallery-capture").waitFor();
  const order = await page.evaluate<string>(LAYER_ORDER);
  expect(order === "shelf bar sheet dock screen", `from the top they lie: ${order}`);
}

// What lies above each other under the bar's field; shelf and dock are put there for it.
const LAYER_ORDER = `(() => {
  const find = (name) => document.querySelector("[data-testid=" + name + "]");
  const cover = (parent, zIndex) => {
    const box = document.createElement("div");
    Object.assign(box.style, { position: "absolute", inset: 0, zIndex, pointerEvents: "auto" });
    parent.append(box);
    return box;
  };
  const layers = {
    shelf: cover(find("shelf-layer"), "auto"),
    bar: find("keyboard-rail-layer"),
    sheet: document.querySelector("[role=dialog]"),
    dock: cover(find("gallery").parentElement, 40),
    screen: find("gallery"),
  };
  const { x, y } = find("gallery-capture").getBoundingClientRect();
  const names = document.elementsFromPoint(x + 20, y + 20).map(
    (element) => Object.keys(layers).find((name) => layers[name].contains(element)));
  return [...new Set(names.filter(Boolean))].join(" ");
})()`;

async function useShelf(page: Page): Promise<void> {
  await openGallery(page);
  const shelf = page.getByRole("group", { name: "Notes on the shepherd" });
  await shelf.scrollIntoViewIfNeeded();
  const resting = await restingTop(page, shelf);
  await page.getByRole("button", { name: "Open note, Notes on the shepherd" }).tap();
  const raised = await restingTop(page, shelf);
  expect(raised < resting - 100, "a tap on its head did not raise the shelf");

  const finger = await createFinger(page);
  await finger.down(195, raised + 30);
  for (let step = 1; step <= 12; step += 1) await finger.move(195, raised + 30 + step * 20);
  await finger.up();
  expect(
    (await restingTop(page, shelf)) === resting,
    "dragged down, the shelf did not come to rest",
  );
}

function hasFocus(page: Page): Promise<boolean> {
  return page
    .getByRole("dialog")
    .last()
    .evaluate((sheet) => sheet.contains(document.activeElement));
}
