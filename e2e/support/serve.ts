import { readFileSync } from "node:fs";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { join } from "node:path";
import { createFolderHandler, ISOLATION_HEADERS } from "../../scripts/serve.mjs";
import { isWorkerScript, STRICT_WORKER } from "./strict-handles";

/** Answers a request itself, or leaves it to the folder with `serveFile`. */
type Intercept = (
  request: IncomingMessage,
  response: ServerResponse,
  serveFile: () => void,
) => void;

/**
 * Every server of the journeys and the benches. Resolves to its origin, on a free port, and ends with
 * the process.
 */
export async function serveSite(folder: string, intercept?: Intercept): Promise<string> {
  const handle = createFolderHandler(folder);
  const server = createServer((request, response) => {
    const serveFile = () => {
      const address = request.url ?? "";
      if (!isWorkerScript(address)) return handle(request, response);
      response.writeHead(200, { ...ISOLATION_HEADERS, "Content-Type": "text/javascript" });
      response.end(STRICT_WORKER + readFileSync(join(folder, address), "utf8"));
    };
    if (intercept) intercept(request, response, serveFile);
    else serveFile();
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  server.unref();
  const place = server.address();
  if (!place || typeof place === "string") throw new Error("The server has no port.");
  return `http://localhost:${place.port}`;
}
