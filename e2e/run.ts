import { mkdir, readdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import {
  type BrowserContext,
  type BrowserContextOptions,
  chromium,
  devices,
} from "playwright-core";
import { ensureChromium } from "../scripts/browser.mjs";
import { serveFolder } from "../scripts/serve.mjs";
import type { Journey, JourneyContext } from "./journey";
import { originOf } from "./serve-page";

const here = dirname(fileURLToPath(import.meta.url));
const picturesFolder = join(here, "../.cache/journeys");
const wanted = process.argv[2] ?? "";
const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  isMobile: true,
  deviceScaleFactor: 2,
  locale: "en-GB",
  userAgent: devices["Pixel 7"]?.userAgent ?? "",
};
const TIME_LIMIT = 90_000;
const AT_ONCE = 3;

const executablePath = ensureChromium();
const server = await serveFolder(join(here, "../dist"), 0);
const baseUrl = originOf(server);
const browser = await chromium.launch({ executablePath });

const queue = await loadJourneys();
const counts = { passed: 0, failed: 0 };
await mkdir(picturesFolder, { recursive: true });
await Promise.all(
  Array.from({ length: AT_ONCE }, async () => {
    for (let journey = queue.shift(); journey; journey = queue.shift()) await travel(journey);
  }),
);
await browser.close();
server.close();
if (process.env.JOURNEY_REPORT) await writeFile(process.env.JOURNEY_REPORT, JSON.stringify(counts));
process.exit(counts.failed > 0 || counts.passed === 0 ? 1 : 0);

async function loadJourneys(): Promise<Journey[]> {
  const files = (await readdir(here)).filter((name) => name.endsWith(".e2e.ts")).sort();
  const modules: { journeys: readonly Journey[] }[] = await Promise.all(
    files.map((name) => import(join(here, name))),
  );
  return modules
    .flatMap((module) => module.journeys)
    .filter((journey) => journey.name.toLowerCase().includes(wanted.toLowerCase()));
}

async function travel(journey: Journey): Promise<void> {
  const started = performance.now();
  const contexts: BrowserContext[] = [];
  const pageErrors: string[] = [];
  const watch = (context: BrowserContext) => {
    contexts.push(context);
    context.on("page", (page) => page.on("pageerror", (error) => pageErrors.push(String(error))));
    return context;
  };
  const newContext = async (options?: BrowserContextOptions) =>
    watch(await browser.newContext({ ...PHONE, ...options }));
  const tools: JourneyContext = {
    baseUrl,
    newContext,
    newPage: async (options) => (await newContext(options)).newPage(),
    launchPersistent: async (folder) =>
      watch(await chromium.launchPersistentContext(folder, { executablePath, ...PHONE })),
  };
  let timer: NodeJS.Timeout | undefined;
  try {
    await Promise.race([
      journey.run(tools),
      new Promise((_, reject) => {
        timer = setTimeout(() => reject(new Error("took too long")), TIME_LIMIT);
      }),
    ]);
    if (pageErrors.length > 0) throw new Error(`errors on the page: ${pageErrors.join("; ")}`);
    counts.passed += 1;
    console.log(`✓ ${journey.name} (${((performance.now() - started) / 1000).toFixed(1)} s)`);
  } catch (error) {
    counts.failed += 1;
    console.log(`✗ ${journey.name}: ${error instanceof Error ? error.message : String(error)}`);
    const page = contexts.flatMap((context) => context.pages()).at(-1);
    const picture = join(picturesFolder, `${journey.name.replace(/\W+/g, "-")}.png`);
    await page?.screenshot({ path: picture }).catch(() => undefined);
  } finally {
    clearTimeout(timer);
    await Promise.all(contexts.map((context) => context.close().catch(() => undefined)));
  }
}
