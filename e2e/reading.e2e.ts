import type { Page } from "playwright-core";
import { expect, type Journey, type JourneyContext } from "./journey";

export const journeys: readonly Journey[] = [
  {
    name: "Reading begins with an introduction and goes on without a network",
    run: readOnTheFirstEvening,
  },
  { name: "Reading: a link shows its verse, and every address its screen", run: openLinks },
  { name: "Reading: the tabs keep their place", run: changeTabs },
  { name: "Reading: the keys turn pages, open screens and find back", run: readByKeyboard },
  { name: "Reading moves from one window to another and back", run: changeWindows },
  {
    name: "Reading: the app opens without its library and fetches it later",
    run: startWithoutLibrary,
  },
];

async function readOnTheFirstEvening({ baseUrl, newPage }: JourneyContext): Promise<void> {
  const page = await newPage();
  await page.goto(baseUrl);
  await page.getByText("Start Your Journey").click();
  await page.getByText("Continue", { exact: true }).click();
  await page.getByText("Start Reading").click();
  await page.getByText("Begin reading").click();
  await seesChapter(page, "John 3", "For God so loved the world");
  await page.getByTestId("next-chapter").click();
  await seesChapter(page, "John 4", "Jacob’s well");
  await page.reload();
  await seesChapter(page, "John 4", "Jacob’s well");

  await page.waitForFunction("navigator.serviceWorker.controller !== null");
  await page.context().setOffline(true);
  await page.reload();
  await seesChapter(page, "John 4", "Jacob’s well");
  await page.getByTestId("choose-chapter").click();
  await page.getByText("Ruth", { exact: true }).click();
  await page.getByLabel("Ruth 1", { exact: true }).click();
  await seesChapter(page, "Ruth 1", "your people will be my people");

  await page.goto(baseUrl);
  await page.getByText("Continue reading").waitFor();
  await page.goto(`${baseUrl}/bible`);
  await seesChapter(page, "Ruth 1", "your people will be my people");
}

async function openLinks({ baseUrl, newPage }: JourneyContext): Promise<void> {
  const page = await newPage();
  // The study pack would come along and take the time of the many starts.
  await page.route("**/mobile/**", (route) => route.abort());
  await page.goto(`${baseUrl}/bible/Psalms/119?verse=105`);
  const verse = page
    .getByTestId("marked-verse")
    .filter({ hasText: "Your word is a lamp to my feet" });
  await verse.waitFor();
  await opened(page);
  const place = await verse.boundingBox();
  expect(place && place.y > 60 && place.y < 600, `the verse stands at ${place?.y}`);
  const marked = await page.getByTestId("marked-verse").allTextContents();
  expect(marked.length === 2 && marked[0]?.startsWith("Your word"), `marked: ${marked.join()}`);

  const addresses = [
    ["/command/open-passage?reference=jn%203:16", "/bible/John/3?verse=16", "For God so loved"],
    ["/prayers", "/notes?scope=prayers", "The journal is not built yet."],
    [
      "/timeline/event/exodus?terrain=flat",
      "/world?category=event&eventId=exodus&terrain=flat",
      "The Atlas is not built yet.",
    ],
    ["/settings", "/settings", "The settings are not built yet."],
    ["/no/such/page", "/onboarding", "Start Your Journey"],
  ] as const;
  for (const [address, end, text] of addresses) {
    await page.goto(baseUrl + address);
    await page.getByText(text).first().waitFor();
    await page.waitForURL(baseUrl + end, { timeout: 5000 });
  }
}

async function changeTabs({ baseUrl, newPage }: JourneyContext): Promise<void> {
  const page = await newPage();
  await page.goto(`${baseUrl}/bible/John/3`);
  await opened(page);
  const chapter = page.getByTestId("chapter");
  await chapter.evaluate((scroller) => scroller.scrollTo(0, 700));
  for (const [tab, address] of [
    ["Journal", "/notes"],
    ["Discover", "/search"],
    ["Atlas", "/world"],
    ["Bible", "/bible/John/3"],
  ] as const) {
    await page.getByRole("tab", { name: tab }).click();
    await page.waitForURL(baseUrl + address, { timeout: 5000 });
  }
  const top = await chapter.evaluate((scroller) => scroller.scrollTop);
  expect(top === 700, `the chapter came back scrolled to ${top}`);
  await page.goBack();
  await page.waitForURL(`${baseUrl}/world`, { timeout: 5000 });
}

async function readByKeyboard({ baseUrl, newPage }: JourneyContext): Promise<void> {
  const page = await newPage();
  await page.goto(`${baseUrl}/bible/John/3`);
  await seesChapter(page, "John 3", "For God so loved the world");
  const { keyboard } = page;
  await keyboard.press("PageDown");
  await page.waitForFunction(
    () => (document.querySelector("[data-testid=chapter]")?.scrollTop ?? 0) > 300,
  );
  // Back over the next chapter to the name of this one.
  await keyboard.press("Shift+Tab");
  await keyboard.press("Shift+Tab");
  await keyboard.press("Enter");
  await page.locator("[data-testid=library]:focus").waitFor();
  await page.goBack();
  await page.locator("[data-testid=choose-chapter]:focus").waitFor();
}

async function changeWindows({ baseUrl, newContext }: JourneyContext): Promise<void> {
  const context = await newContext();
  const first = await context.newPage();
  await first.goto(`${baseUrl}/bible/John/3`);
  await opened(first);
  const second = await context.newPage();
  await second.goto(`${baseUrl}/bible/John/4`);
  await second.getByText("Use it here").click();
  await seesChapter(second, "John 4", "Jacob’s well");
  // Browsers draw a tab that lies behind others once a second.
  await first.bringToFront();
  await first.getByText("Use it here").click();
  await seesChapter(first, "John 3", "For God so loved the world");
  await second.getByText("You went on in another window.").waitFor();
}

async function startWithoutLibrary({ baseUrl, newContext }: JourneyContext): Promise<void> {
  const context = await newContext();
  const library = /selvandrine-core-\w+\.db\.gz$/;
  await context.route(library, (route) => route.abort());
  const page = await context.newPage();
  await page.goto(`${baseUrl}/bible/John/3`);
  await page.getByText("The library did not open").waitFor();
  await opened(page);
  await context.unroute(library);
  await page.getByText("Try again").click();
  await seesChapter(page, "John 3", "For God so loved the world");
}

async function seesChapter(page: Page, title: string, words: string): Promise<void> {
  await page.getByLabel(`${title}, choose another chapter`).waitFor();
  await page.getByText(words).first().waitFor();
  await opened(page);
}

/** The start-up cover has gone, and the app can be used. */
async function opened(page: Page): Promise<void> {
  await page.getByRole("main").first().waitFor();
  await page.getByTestId("brand-startup-cover").waitFor({ state: "detached" });
}
