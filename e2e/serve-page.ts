import { mkdtemp } from "node:fs/promises";
import type { Server } from "node:http";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { build } from "vite";
import { serveFolder } from "../scripts/serve.mjs";

const here = dirname(fileURLToPath(import.meta.url));
const origins = new Map<string, Promise<string>>();

/** Serves a page that is no part of the app, built once for all journeys; resolves to its origin. */
export function servePage(folder: string): Promise<string> {
  const origin = origins.get(folder) ?? buildPage(join(here, folder));
  origins.set(folder, origin);
  return origin;
}

async function buildPage(root: string): Promise<string> {
  const outDir = await mkdtemp(join(tmpdir(), "journey-page-"));
  await build({
    root,
    configFile: false,
    logLevel: "error",
    worker: { format: "es" },
    build: { outDir, target: "es2023" },
  });
  const server = await serveFolder(outDir, 0);
  server.unref();
  return originOf(server);
}

/** Of a server that listens on this machine. */
export function originOf(server: Server): string {
  const place = server.address();
  if (!place || typeof place === "string") throw new Error("The server has no port.");
  return `http://localhost:${place.port}`;
}

type PageSteps = Readonly<Record<string, (...values: never[]) => unknown>>;

/** Runs a step of a page by its name; the values travel as JSON. */
export function createStepRunner<Steps extends PageSteps>() {
  return <Name extends keyof Steps & string>(
    page: Page,
    name: Name,
    ...values: Parameters<Steps[Name]>
  ): Promise<Awaited<ReturnType<Steps[Name]>>> =>
    page.evaluate(`steps.${name}(...${JSON.stringify(values)})`);
}
