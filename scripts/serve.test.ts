import { join } from "node:path";
import { expect, it } from "vitest";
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
