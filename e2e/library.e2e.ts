import type { Page } from "playwright-core";
import { expect, type Journey, type JourneyContext } from "./journey";
import { inFolder, killBrowser } from "./lasting-browser";
import { makeNewerStudyPack } from "./library-app/packs";
import { serveLibraryApp } from "./library-app/serve";

export const journeys: readonly Journey[] = [
  {
    name: "The library installs itself once, step by step, and is used from then on",
    run: installOnce,
  },
  { name: "The library repairs itself when its file is damaged", run: repairLibrary },
  {
    name: "The library comes whole after a browser was killed in the middle of it",
    run: inFolder(surviveKilledInstall),
  },
  {
    name: "The library gains its study pack, and a newer one while a chapter is open",
    run: followStudyPacks,
  },
  {
    name: "The library may be missing, without a network too, and the app still opens",
    run: openWithoutLibrary,
  },
];

const CORE = "/assets/selvandrine-core";
const PHASES =
  "user-db downloading-core installing-core validating-core registering-core study-pack hydrating-ui ready";
const STUDY_MANIFEST = "/mobile/api/content-packs/study";

async function installOnce({ newPage }: JourneyContext): Promise<void> {
  const server = await serveLibraryApp();
  const page = await newPage();
  server.answer(CORE, "later");
  await page.goto(`${server.origin}/bible/John/3`);
  await until("the library is asked for", () => server.requests.length === 1);
  await server.hook(page, "phases");
  server.answer(CORE, null);
  await seesChapter(page, "John 3", "For God so loved the world");
  const phases = await server.hook(page, "phases");
  expect(phases.join(" ") === PHASES, `the phases were ${phases.join(" ")}`);

  server.requests.length = 0;
  await page.reload();
  await seesChapter(page, "John 3", "For God so loved the world");
  expect(server.requests.length === 0, `the next start asked for ${server.requests.join()}`);
}

async function repairLibrary({ newPage }: JourneyContext): Promise<void> {
  const server = await serveLibraryApp();
  const page = await newPage();
  let installs = 0;
  page.on("console", (message) => {
    if (message.text().includes("[content-db:core] validated")) installs += 1;
  });
  await page.goto(`${server.origin}/bible/John/3`);
  await seesChapter(page, "John 3", "For God so loved the world");
  for (const fault of ["damaged", "truncated", "empty"] as const) {
    await server.hook(page, "spoilCoreFile", fault);
    installs = 0;
    await page.reload();
    await seesChapter(page, "John 3", "For God so loved the world");
    const found = await server.hook(page, "checkCoreFile");
    expect(installs === 1 && found === "ok", `a ${fault} file was used on: ${found}`);
  }
}

async function surviveKilledInstall(
  { launchPersistent }: JourneyContext,
  folder: string,
): Promise<void> {
  const server = await serveLibraryApp();
  server.answer(CORE, "half");
  const killed = await (await launchPersistent(folder)).newPage();
  await killed.goto(`${server.origin}/bible/John/3`);
  await until("the download is under way", async () => {
    const phases = await server.hook(killed, "phases");
    return phases.includes("downloading-core");
  });
  await killBrowser(folder);

  server.answer(CORE, null);
  const page = await (await launchPersistent(folder)).newPage();
  await page.goto(`${server.origin}/bible/John/3`);
  await seesChapter(page, "John 3", "For God so loved the world");
  await page.context().close();
}

async function followStudyPacks({ newPage }: JourneyContext): Promise<void> {
  const server = await serveLibraryApp();
  const page = await newPage();
  const hasStudyPack = (version: string) =>
    until(`${version} is in use`, async () => {
      return (await server.hook(page, "studyVersion")) === version;
    });
  await page.goto(`${server.origin}/bible/John/3`);
  await hasStudyPack("study-1");

  const newer = makeNewerStudyPack();
  server.answer(STUDY_MANIFEST, Buffer.from(JSON.stringify(newer.manifest)));
  server.answer(newer.manifest.latest.files.db.filename, newer.bytes);
  await page.reload();
  await seesChapter(page, "John 3", "For God so loved the world");
  expect((await server.hook(page, "studyVersion")) === "study-1", "the first pack is gone");
  await hasStudyPack("study-2");
  await page.getByTestId("next-chapter").click();
  await seesChapter(page, "John 4", "Jacob’s well");
}

async function openWithoutLibrary({ newPage }: JourneyContext): Promise<void> {
  const server = await serveLibraryApp();
  const page = await newPage();
  server.answer(CORE, "later");
  await page.goto(`${server.origin}/bible/John/3`);
  await page.waitForFunction("navigator.serviceWorker.controller !== null");
  await page.context().setOffline(true);
  await page.reload();
  await page.getByText("Please check the connection.").waitFor();
  await page.getByRole("tab", { name: "Journal" }).click();
  await page.waitForURL(`${server.origin}/notes`);
  await page.getByRole("tab", { name: "Bible" }).click();

  await page.context().setOffline(false);
  server.answer(CORE, null);
  await page.getByText("Try again").click();
  await seesChapter(page, "John 3", "For God so loved the world");
}

async function seesChapter(page: Page, title: string, words: string): Promise<void> {
  await page.getByLabel(`${title}, choose another chapter`).waitFor();
  await page.getByText(words).first().waitFor();
}

async function until(goal: string, isReached: () => boolean | Promise<boolean>): Promise<void> {
  const limit = performance.now() + 30_000;
  while (!(await isReached())) {
    expect(performance.now() < limit, `not in time: ${goal}`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}
