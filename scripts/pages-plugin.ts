import type { Plugin } from "vite";
import { readShippedSources } from "../content/publish.ts";
import { renderPrivacyPage } from "./pages/privacy.ts";
import { renderSourcesPage } from "./pages/sources.ts";

const PAGES = new Map([
  ["/sources", () => renderSourcesPage(readShippedSources())],
  ["/privacy", renderPrivacyPage],
]);

/** Pages that open in a tab of their own, where the app could only say that it is open elsewhere. */
export function pagesPlugin(): Plugin {
  return {
    name: "plain-pages",
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const render = PAGES.get(request.url ?? "");
        if (!render) return next();
        response.writeHead(200, { "Content-Type": "text/html; charset=utf-8" }).end(render());
      });
    },
    generateBundle() {
      for (const [path, render] of PAGES) {
        this.emitFile({ type: "asset", fileName: `${path.slice(1)}.html`, source: render() });
      }
    },
  };
}
