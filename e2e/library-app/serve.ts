import { readFileSync } from "node:fs";
import { mkdtemp, readdir } from "node:fs/promises";
import { createServer } from "node:http";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { build } from "vite";
import { createFolderHandler } from "../../scripts/serve.mjs";
import { CORE_PACK } from "../../scripts/setup.mjs";
import { originOf } from "../serve-page";
import type { Hook } from "./hook";
import { writeSmallPacks } from "./packs";

const here = dirname(fileURLToPath(import.meta.url));

interface LibraryApp {
  readonly folder: string;
  readonly hookFile: string;
  /** One for all servers: it keeps what it has compressed. */
  readonly serveFile: ReturnType<typeof createFolderHandler>;
}

let app: Promise<LibraryApp> | null = null;

/** The whole app with a small library, built once for all journeys. */
async function buildApp(): Promise<LibraryApp> {
  const place = await mkdtemp(join(tmpdir(), "journey-library-"));
  const [packs, folder] = [join(place, "packs"), join(place, "app")];
  await writeSmallPacks(packs, CORE_PACK);
  process.env.CONTENT_PACKS = packs;
  await build({
    root: join(here, "../.."),
    logLevel: "error",
    build: { outDir: folder, rollupOptions: { input: { hook: join(here, "hook.ts") } } },
  });
  // Other builds of this process want the whole library.
  delete process.env.CONTENT_PACKS;
  const assets = await readdir(join(folder, "assets"));
  const hook = assets.find((name) => /^hook-.*\.js$/.test(name));
  if (!hook) throw new Error("The build has no hook.");
  return { folder, hookFile: `/assets/${hook}`, serveFile: createFolderHandler(folder) };
}

/** "later": once the built file is brought back; "half": its first half, and then nothing more. */
type Answer = "later" | "half" | Uint8Array;

export interface LibraryServer {
  readonly origin: string;
  /** Addresses of packs and their manifests that were asked for, in order. */
  readonly requests: string[];
  /** From now on, for addresses that contain the text; null brings the built file back. */
  answer(part: string, answer: Answer | null): void;
  /** Runs a step of the hook in a page of the app. */
  hook<Name extends keyof Hook>(
    page: Page,
    name: Name,
    ...values: Parameters<Hook[Name]>
  ): Promise<Awaited<ReturnType<Hook[Name]>>>;
}

/** A server, and with it an origin, for one journey alone. */
export async function serveLibraryApp(): Promise<LibraryServer> {
  app ??= buildApp();
  const { folder, hookFile, serveFile } = await app;
  const requests: string[] = [];
  const answers = new Map<string, Answer>();
  const waiting: (() => void)[] = [];

  const server = createServer((request, response) => {
    const url = request.url ?? "/";
    if (/\.db|content-packs/.test(url)) requests.push(url);
    const answer = [...answers].find(([part]) => url.includes(part))?.[1];
    if (answer === undefined) return serveFile(request, response);
    if (answer === "later") return void waiting.push(() => serveFile(request, response));
    response.setHeader("Cross-Origin-Resource-Policy", "same-origin");
    if (answer !== "half") return response.end(answer);
    const whole = readFileSync(join(folder, url));
    response.setHeader("Content-Length", whole.length);
    response.write(whole.subarray(0, whole.length / 2));
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  server.unref();

  return {
    origin: originOf(server),
    requests,
    answer(part, answer) {
      if (answer !== null) return void answers.set(part, answer);
      answers.delete(part);
      for (const serve of waiting.splice(0)) serve();
    },
    hook: (page, name, ...values) =>
      page.evaluate(
        `import(${JSON.stringify(hookFile)}).then(() => hook.${name}(...${JSON.stringify(values)}))`,
      ),
  };
}
