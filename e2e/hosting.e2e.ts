import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { ISOLATION_HEADERS } from "../scripts/serve.mjs";
import { expect, type Journey, type JourneyContext } from "./journey";
import { originOf } from "./serve-page";

export const journeys: readonly Journey[] = [
  { name: "Hosting: a link opens on a host that has nothing but files", run: openOnPlainHost },
  { name: "Hosting: a new release comes at the next start and not before", run: updateTheApp },
];

const RELEASE = fileURLToPath(new URL("../dist/", import.meta.url));
const TYPES: Readonly<Record<string, string>> = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".css": "text/css",
  ".svg": "image/svg+xml",
  ".wasm": "application/wasm",
};

async function openOnPlainHost({ newPage }: JourneyContext): Promise<void> {
  const host = await startPlainHost();
  const page = await newPage();
  await page.goto(`${host.url}/settings`);
  await page.getByText("The settings are not built yet.").waitFor();
  await page.goto(`${host.url}/world`);
  await page.getByText("The Atlas is not built yet.").waitFor();
  host.close();
}

async function updateTheApp({ newContext }: JourneyContext): Promise<void> {
  const host = await startPlainHost(ISOLATION_HEADERS);
  const context = await newContext();
  const page = await context.newPage();
  await page.goto(`${host.url}/notes`);
  await page.getByText("The journal is not built yet.").waitFor();
  host.publishNext();
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready;
    await registration.update();
    const next = registration.installing;
    while (next && next.state !== "installed") {
      await new Promise((resolve) => next.addEventListener("statechange", resolve, { once: true }));
    }
  });
  // Its code was not asked for before, and the host no longer has it.
  await page.getByRole("tab", { name: "Atlas" }).click();
  await page.getByText("The Atlas is not built yet.").waitFor();
  expect((await page.title()) === "Selvandrine", "the open app changed under the reader");

  const nextStart = await context.newPage();
  await page.close();
  // The browser changes over once it has seen that the last window is gone.
  for (let tries = 0; tries < 20 && (await nextStart.title()) !== "Next"; tries += 1) {
    await nextStart.goto("about:blank");
    await nextStart.waitForTimeout(100);
    await nextStart.goto(`${host.url}/world`);
  }
  await nextStart.getByText("The Atlas is not built yet.").waitFor();
  expect((await nextStart.title()) === "Next", "the new release did not come");
  host.close();
}

/**
 * Has no page for the app's addresses but "404.html", and sends "/index.html" on to "/". The library is
 * left out, to be quick.
 */
async function startPlainHost(headers: Readonly<Record<string, string>> = {}) {
  let isNext = false;
  const server = createServer(async (request, response) => {
    const path = new URL(request.url ?? "/", "http://host").pathname;
    if (path === "/index.html") return response.writeHead(308, { ...headers, Location: "/" }).end();
    const name = path === "/" ? "/index.html" : path;
    const isGone = /selvandrine-core|^\/mobile\//.test(name) || (isNext && name.endsWith(".js"));
    const isKept = name === "/service-worker.js";
    let file = isGone && !isKept ? null : await readFile(join(RELEASE, name)).catch(() => null);
    const status = file ? 200 : 404;
    file ??= await readFile(join(RELEASE, "404.html"));
    if (isNext && isKept) {
      file = Buffer.from(file.toString().replace('"version":"', '"version":"next-'));
    }
    if (isNext && name === "/index.html") {
      file = Buffer.from(file.toString().replace("<title>Selvandrine<", "<title>Next<"));
    }
    const type =
      (status === 200 ? TYPES[extname(name)] : "text/html") ?? "application/octet-stream";
    response.writeHead(status, { ...headers, "Content-Type": type }).end(file);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return {
    url: originOf(server),
    publishNext() {
      isNext = true;
    },
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
