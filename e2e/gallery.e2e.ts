import { findAccessibilityFaults } from "./accessibility";
import { openGallery } from "./gallery-page/serve";
import { expect, type Journey, type JourneyContext } from "./journey";

export const journeys: readonly Journey[] = [
  { name: "Every piece of the kit has a name, and its text can be read", run: checkPieces },
  { name: "A menu is worked by keyboard alone", run: workMenuByKeyboard },
  { name: "A question waits for its answer", run: answerQuestion },
  { name: "A page seen at twice its size keeps its place", run: reachBeyondEdge },
  { name: "A list of 2,000 rows scrolls smoothly", run: scrollLongList },
];

const DESKTOP = { viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false };

async function checkPieces(context: JourneyContext): Promise<void> {
  for (const options of [{}, DESKTOP]) {
    const page = await context.newPage(options);
    await openGallery(page);
    for (const mode of ["light", "dark"]) {
      await page.getByTestId(`gallery-${mode}`).click();
      await page.waitForTimeout(400);
      // Contrast is left to the function below: it sees text on drawn paper, where axe gives up.
      const faults = await findAccessibilityFaults(page, { within: "html", contrast: false });
      expect(faults === "", `${mode}: ${faults}`);
      const pale: string[] = await page.evaluate(PALE_TEXTS);
      expect(pale.length === 0, `${mode}, hard to read: ${pale.join("; ")}`);
    }
  }
}

/**
 * Finds text below 4.5:1 on the ground it stands on, be it a fill or drawn paper. The quiet tones
 * (muted, and amber for labels) are paler by design; they too must keep 2.4:1.
 */
const PALE_TEXTS = `(() => {
  const QUIET = ["169, 153, 127", "107, 103, 97", "154, 110, 34"];
  const canvas = new OffscreenCanvas(1, 1).getContext("2d", { willReadFrequently: true });
  const channels = (color) => {
    canvas.clearRect(0, 0, 1, 1);
    canvas.fillStyle = color;
    canvas.fillRect(0, 0, 1, 1);
    return canvas.getImageData(0, 0, 1, 1).data;
  };
  const light = (color) => {
    const [r, g, b] = [...channels(color)].slice(0, 3).map((value) => {
      const part = value / 255;
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  const groundOf = (element) => {
    for (let box = element; box; box = box.parentElement) {
      const paper = box.querySelector(":scope > svg[viewBox] > path[fill^='#']");
      if (paper && box !== element) return paper.getAttribute("fill");
      const { backgroundColor } = getComputedStyle(box);
      if (channels(backgroundColor)[3] > 240) return backgroundColor;
    }
    return "white";
  };
  const texts = [...document.querySelectorAll(".text")].filter((text) => /[\\p{L}\\d]{2}/u.test(text.textContent));
  return texts.flatMap((text) => {
    const { color } = getComputedStyle(text);
    const [dark, bright] = [light(color), light(groundOf(text))].sort((a, b) => a - b);
    const ratio = (bright + 0.05) / (dark + 0.05);
    const least = QUIET.some((quiet) => color.includes(quiet)) ? 2.4 : 4.5;
    return ratio < least ? [text.textContent.slice(0, 40) + " " + ratio.toFixed(2)] : [];
  });
})()`;

async function workMenuByKeyboard(context: JourneyContext): Promise<void> {
  const page = await context.newPage(DESKTOP);
  await openGallery(page);
  const focused = () => page.evaluate("document.activeElement?.dataset.testid ?? null");
  const isOpen = () => page.getByTestId("gallery-menu").isVisible();
  await page.getByTestId("gallery-menu-button").focus();
  await page.keyboard.press("Enter");
  await page.getByTestId("gallery-menu-card").waitFor();
  expect((await focused()) === "gallery-menu-card", "the focus did not go into the menu");

  for (let presses = 0; presses < 12; presses++) {
    await page.keyboard.press("Tab");
    if ((await focused()) === "gallery-menu-item-order") break;
  }
  await page.keyboard.press("Enter");
  await page.getByTestId("gallery-menu-back").waitFor();
  expect(
    (await focused()) === "gallery-menu-card",
    "the focus was lost with the menu's first level",
  );
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Space");
  const chosen = page.getByTestId("gallery-menu-item-Oldest first");
  expect((await chosen.getAttribute("aria-pressed")) === "true", "the row was not chosen");
  expect(await isOpen(), "a choice that keeps the menu open closed it");

  await page.keyboard.press("Escape");
  await page.waitForTimeout(200);
  expect(!(await isOpen()), "Escape did not close the menu");
  expect((await focused()) === "gallery-menu-button", "the focus did not come back");
}

async function answerQuestion(context: JourneyContext): Promise<void> {
  const page = await context.newPage(DESKTOP);
  await openGallery(page);
  const ask = page.getByTestId("gallery-ask");
  await ask.focus();
  await page.keyboard.press("Enter");
  const alert = page.getByRole("alertdialog", { name: "Remove this mark?" });
  await alert.waitFor();
  const faults = await findAccessibilityFaults(page, {
    within: "[data-testid=alert]",
    contrast: true,
  });
  expect(faults === "", faults);
  await page.keyboard.press("Escape");
  await page.getByText("Kept.").waitFor();
  expect((await alert.count()) === 0, "the question is still there");
  await page.locator("[data-testid=gallery-ask]:focus").waitFor();

  await page.keyboard.press("Enter");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByText("Removed.").waitFor();
}

async function reachBeyondEdge(context: JourneyContext): Promise<void> {
  const page = await context.newPage({ viewport: { width: 195, height: 422 } });
  await openGallery(page);
  const beyond = page.getByTestId("gallery-dark");
  expect(((await beyond.boundingBox())?.x ?? 0) > 195, "nothing stands beyond the edge");
  await beyond.focus();
  await page.waitForTimeout(100);
  const shift = await page.getByTestId("gallery").evaluate((gallery) => gallery.scrollLeft);
  expect(shift === 0, `the page is shifted by ${shift} pixels`);
}

const LONGEST_FRAME_MS = 32;
const ATTEMPTS = 6;

async function scrollLongList(context: JourneyContext): Promise<void> {
  const page = await context.newPage();
  await openGallery(page);
  let frames: number[] = Array(FRAME_COUNT).fill(Number.POSITIVE_INFINITY);
  // Other work on the machine lengthens frames anywhere; a slow row does so at the same place again.
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    // The list begins anew with the other colours, and knows no row's height yet.
    await page.getByTestId(attempt % 2 === 0 ? "gallery-light" : "gallery-dark").click();
    await page.getByTestId("gallery-list").scrollIntoViewIfNeeded();
    await page.waitForTimeout(400);
    const times: number[] = await page.evaluate(SCROLL_FRAMES);
    frames = frames.map((time, index) => Math.min(time, times[index] ?? time));
    if (Math.max(...frames) <= LONGEST_FRAME_MS) break;
  }
  const longest = Math.max(...frames);
  expect(longest <= LONGEST_FRAME_MS, `a frame took ${longest.toFixed(0)} ms each time`);
  const last = await page.evaluate(`(() => {
    const list = document.querySelector("[data-testid=gallery-list]");
    list.scrollTop = list.scrollHeight;
    return new Promise((resolve) => setTimeout(() => resolve(list.innerText.includes("2000")), 400));
  })()`);
  expect(last, "the end of the list does not show its last row");
}

const FRAME_COUNT = 120;
const SCROLL_FRAMES = `new Promise((resolve) => {
  const list = document.querySelector("[data-testid=gallery-list]");
  const times = [];
  let before = null;
  const step = (now) => {
    if (before !== null) times.push(now - before);
    before = now;
    list.scrollTop += 48;
    if (times.length < ${FRAME_COUNT}) requestAnimationFrame(step);
    else resolve(times);
  };
  requestAnimationFrame(step);
})`;
