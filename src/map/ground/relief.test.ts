import { expect, test, vi } from "vitest";
import { installTestPlatform } from "../../platform/testing/install";
import { reconcileGroundCache } from "./relief";

test("the relief is fetched on every run, and thrown away only for a new generation", async () => {
  let answer = () => new Response("", { status: 404 });
  await installTestPlatform({ fetch: async () => answer() });
  const log = vi.spyOn(console, "log").mockImplementation(() => {});
  const run = async (inventorySha256: unknown) => {
    const done: string[] = [];
    if (inventorySha256) answer = () => Response.json({ inventorySha256, files: ["/a.webp"] });
    await reconcileGroundCache({
      empty: async () => void done.push("empty"),
      fill: async (paths) => void done.push(...paths),
    });
    return done;
  };
  expect(await run(null)).toEqual([]);
  expect(await run("one")).toEqual(["/a.webp"]);
  expect(await run(2)).toEqual([]);
  expect(await run("one")).toEqual(["/a.webp"]);
  expect(await run("two")).toEqual(["empty", "/a.webp"]);
  expect(await run("two")).toEqual(["/a.webp"]);
  log.mockRestore();
});
