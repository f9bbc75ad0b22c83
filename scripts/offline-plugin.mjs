import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Tells the service worker which files make up the release. */
export function offlinePlugin() {
  let publicFolder = "public";
  return {
    name: "offline-release",
    apply: "build",
    enforce: "post",
    configResolved(config) {
      publicFolder = config.publicDir;
    },
    generateBundle(_options, bundle) {
      const digest = createHash("sha256");
      const files = [];
      for (const [name, item] of Object.entries(bundle).sort(([a], [b]) => (a < b ? -1 : 1))) {
        if (name === "service-worker.js" || name.endsWith(".map")) continue;
        files.push(`/${name}`);
        digest.update(name).update(item.type === "chunk" ? item.code : item.source);
      }
      for (const name of readdirSync(publicFolder, { recursive: true, withFileTypes: true })) {
        if (!name.isFile()) continue;
        const path = join(name.parentPath, name.name);
        files.push(path.slice(publicFolder.length));
        digest.update(readFileSync(path));
      }
      const worker = bundle["service-worker.js"];
      if (!worker) this.error("The service worker is missing from the build.");
      const release = { version: digest.digest("hex").slice(0, 16), files };
      worker.code = worker.code.replace("__OFFLINE_RELEASE__", () => JSON.stringify(release));
    },
  };
}
