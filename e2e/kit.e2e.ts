import type { Page } from "playwright-core";
import { expect, type Journey } from "./journey";
import { openKitPage, step } from "./kit-page/serve";

export const journeys: readonly Journey[] = [
  {
    name: "Tabs, links and the back button keep a person's place",
    run: async ({ newPage }) => moveAbout(await newPage()),
  },
  {
    name: "Controls work by finger and by keyboard",
    run: async ({ newPage }) => useControls(await newPage()),
  },
  {
    name: "Sheets give the focus back, and a screen returns as it was left",
    run: async ({ newPage }) => returnToSheets(await newPage()),
  },
  {
    name: "Words are measured where the browser draws them",
    async run({ newPage }) {
      const page = await newPage();
      await openKitPage(page, "/measure");
      await page.getByTestId("verse").waitFor();
      const worst = await step(page, "worstMeasure");
      expect(worst < 0.6, `a word is measured ${worst} pixels away from its place`);
    },
  },
];

async function moveAbout(page: Page): Promise<void> {
  const stands = async (address: string, visits?: string) => {
    await page.waitForURL((url) => url.pathname + url.search === address, { timeout: 5000 });
    const events = (await step(page, "events")).sort().join(" ");
    expect(visits === undefined || events === visits, `at ${address} the visits were "${events}"`);
  };
  await openKitPage(page, "/");
  await stands("/", "+home");
  await page.getByTestId("home").evaluate((home) => home.scrollTo(0, 900));
  await step(page, "jumpTo", "bible");
  await stands("/bible/John/3", "+John 3 -home");
  await step(page, "open", "/bible/John/4");
  await stands("/bible/John/4", "+John 4 -John 3");
  await step(page, "jumpTo", "notes");
  await page.getByTestId("draft").fill("kept");
  await step(page, "open", "/entity/7");
  await stands("/entity/7");
  await page.getByLabel("Back").click();
  await stands("/notes", "+notes");
  expect((await page.getByTestId("draft").inputValue()) === "kept", "the draft is gone");

  await page.goBack();
  await stands("/bible/John/4", "+John 4 -notes");
  await page.goBack();
  await page.goBack();
  await stands("/");
  const top = await page.getByTestId("home").evaluate((home) => home.scrollTop);
  expect(top === 900, `the first screen came back scrolled to ${top}`);

  await step(page, "openMenu");
  await page.waitForFunction("history.state.position === 1");
  await page.goBack();
  await stands("/", "menu closed");
  await page.goForward();
  await step(page, "open", "/journal");
  await stands("/notes?scope=all");

  await openKitPage(page, "/entity/9");
  expect((await page.getByTestId("entity").innerText()) === "9", "a link did not open cold");
  await page.getByLabel("Back").click();
  await stands("/");
}

async function useControls(page: Page): Promise<void> {
  await openKitPage(page, "/controls");
  let known = "";
  const happened = async (wanted: string) => {
    const all = await page.getByTestId("events").innerText();
    const events = all.slice(known.length).trim();
    known = all;
    expect(events === wanted, `"${events}" happened in place of "${wanted}"`);
  };
  await page.getByTestId("toggle").tap();
  await happened("in out press");
  await page.getByTestId("toggle").click({ delay: 650 });
  await happened("in long out");
  await page.getByTestId("toggle").hover();
  await page.mouse.down();
  await page.mouse.move(300, 300);
  await page.waitForTimeout(650);
  await page.mouse.up();
  await happened("in out");
  const toggle = await page.getByTestId("toggle").boundingBox();
  await page.mouse.click((toggle?.x ?? 0) - 5, (toggle?.y ?? 0) + 5);
  await happened("in out press");
  await page.getByTestId("card").click({ position: { x: 3, y: 3 } });
  await happened("card");

  await page.getByTestId("field").fill("Ruth");
  await page.getByTestId("card").click({ position: { x: 3, y: 3 } });
  await happened("card");
  const keepsFocus = await page.getByTestId("field").evaluate((field) => field.matches(":focus"));
  expect(keepsFocus, "a press took the keyboard away");

  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByTestId("panel-text").waitFor();
  const before = await page.getByTestId("below").boundingBox();
  await page.keyboard.press("Space");
  await page.getByTestId("panel").waitFor({ state: "detached", timeout: 1000 });
  const after = await page.getByTestId("below").boundingBox();
  expect((after?.y ?? 0) < (before?.y ?? 0), "a leaving panel still holds its place");
  expect(await page.getByText("Content").isVisible(), "the panel left without its motion");
  await page.getByText("Content").waitFor({ state: "detached" });
}

async function returnToSheets(page: Page): Promise<void> {
  const pressKeyOn = (name: string) => page.getByTestId(name).press("Enter");
  await openKitPage(page, "/sheets");
  await pressKeyOn("open-menu");
  await pressKeyOn("menu-item-sheet");
  await pressKeyOn("go-on");
  await page.getByTestId("go-on").waitFor({ state: "detached" });
  await waitForHeight(page, 217);
  await pressKeyOn("grow");
  await waitForHeight(page, 234);
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.locator("[data-testid=open-menu]:focus").waitFor({ timeout: 5000 });

  await pressKeyOn("open-menu");
  await pressKeyOn("menu-item-sheet");
  await pressKeyOn("leave");
  await page.waitForURL("**/controls");
  await page.evaluate(WATCH_DIALOG);
  await page.goBack();
  await page.getByTestId("open-menu").waitFor();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  expect(!(await page.evaluate("dialogWasSeen")), "a sheet that was closed stood there once more");

  await page.getByRole("slider").press("ArrowUp");
  await page.waitForFunction("steps.isDockAway()");
  await step(page, "open", "/controls");
  await page.waitForFunction("!steps.isDockAway()");
  await page.waitForURL("**/controls");
  await page.goBack();
  await page.waitForFunction("steps.isDockAway()", null, { timeout: 5000 });
}

/** Of the sheet, as far as it can be seen. */
async function waitForHeight(page: Page, height: number): Promise<void> {
  const stands = (wanted: number) => {
    const sheet = document.querySelector("[role=dialog]");
    if (!sheet?.parentElement) return false;
    const { bottom } = sheet.parentElement.getBoundingClientRect();
    return bottom - sheet.getBoundingClientRect().top === wanted;
  };
  await page.waitForFunction(stands, height, { timeout: 5000 });
}

const WATCH_DIALOG = `{
  globalThis.dialogWasSeen = false;
  const look = () => {
    const dialog = document.querySelector("[role=dialog]");
    if (dialog?.checkVisibility({ visibilityProperty: true })) dialogWasSeen = true;
    requestAnimationFrame(look);
  };
  look();
}`;
