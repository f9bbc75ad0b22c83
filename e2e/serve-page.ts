import { mkdtemp } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build } from "vite";
import { serveFolder } from "../scripts/serve.mjs";

/** Builds a page that is no part of the app and serves it; resolves to its origin. */
export async function servePage(folder: string): Promise<string> {
  const outDir = await mkdtemp(join(tmpdir(), "journey-page-"));
  await build({
    root: folder,
    configFile: false,
    logLevel: "error",
    worker: { format: "es" },
    build: { outDir, target: "es2023" },
  });
  const server = await serveFolder(outDir, 0);
  server.unref();
  const place = server.address();
  if (!place || typeof place === "string") throw new Error("The server has no port.");
  return `http://localhost:${place.port}`;
}
