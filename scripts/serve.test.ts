import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, it, onTestFinished } from "vitest";
import { serveSite } from "../e2e/support/serve";
import { ROOT } from "./setup.mjs";

it("answers what cannot be a file, and goes on serving", async () => {
  const origin = await serveSite(join(ROOT, "public"));
  for (const [path, status] of [
    ["/manifest.webmanifest/x", 404],
    [`/${"x".repeat(300)}`, 404],
    ["/..%2Fpackage.json", 404],
    ["/%00", 400],
    ["/%E0", 400],
    ["/manifest.webmanifest", 200],
  ] as const) {
    expect((await fetch(origin + path)).status, path).toBe(status);
  }
});

it("sends each page with its own policy, also after a new build", async () => {
  const folder = mkdtempSync(join(tmpdir(), "site-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const origin = await serveSite(folder);
  for (const policy of ["script-src 'sha256-old'", "script-src 'sha256-new'"]) {
    const page = `<meta http-equiv="Content-Security-Policy" content="${policy}" />`;
    writeFileSync(join(folder, "index.html"), page);
    const { headers } = await fetch(origin);
    expect(headers.get("Content-Security-Policy")).toBe(`${policy}; frame-ancestors 'none'`);
  }
});
