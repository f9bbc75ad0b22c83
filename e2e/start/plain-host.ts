import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";
import { extname, join } from "node:path";
import { buildApp } from "../support/app";
import { serveSite } from "../support/serve";

const TYPES = new Map([
  [".html", "text/html"],
  [".js", "text/javascript"],
  [".css", "text/css"],
  [".svg", "image/svg+xml"],
  [".wasm", "application/wasm"],
]);

/**
 * Has no page for the app's addresses but "404.html", and sends "/index.html" on to "/". The library is
 * left out, to be quick. Its next release has the title "Next", and none of the old scripts.
 */
export async function startPlainHost(headers: Readonly<Record<string, string>> = {}) {
  const release = await buildApp();
  let isNext = false;

  async function send(name: string, response: ServerResponse): Promise<void> {
    const isWorker = name === "/service-worker.js";
    const isGone =
      /selvandrine-core|^\/mobile\//.test(name) || (isNext && name.endsWith(".js") && !isWorker);
    let file = isGone ? null : await readFile(join(release, name)).catch(() => null);
    const status = file ? 200 : 404;
    file ??= await readFile(join(release, "404.html"));
    if (isNext && isWorker) {
      file = Buffer.from(file.toString().replace('"version":"', '"version":"next-'));
    }
    if (isNext && name === "/index.html") {
      file = Buffer.from(file.toString().replace("<title>Selvandrine<", "<title>Next<"));
    }
    const type = TYPES.get(status === 200 ? extname(name) : ".html") ?? "application/octet-stream";
    response.writeHead(status, { ...headers, "Content-Type": type }).end(file);
  }

  const origin = await serveSite(release, (request, response) => {
    const path = new URL(request.url ?? "/", "http://host").pathname;
    if (path === "/index.html") response.writeHead(308, { ...headers, Location: "/" }).end();
    else send(path === "/" ? "/index.html" : path, response).catch(() => response.destroy());
  });
  return {
    origin,
    publishNext() {
      isNext = true;
    },
  };
}
