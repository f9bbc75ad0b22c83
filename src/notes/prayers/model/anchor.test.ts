import { beforeEach, expect, it, vi } from "vitest";
import { installTestPlatform, type TestPlatform } from "../../../platform/testing/install";
import { startApp } from "../../../storage/testing/start-app";

vi.mock("../../../repositories/scripture/scripture-passages", () => ({
  getScripturePassage: async () => ({ verses: [{ text: "Be anxious for nothing" }] }),
}));

let platform: TestPlatform;
let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  platform = await installTestPlatform();
  app = await start();
});

async function start() {
  await startApp();
  return {
    ...(await import("./anchor")),
    ...(await import("../../../storage/prayers/blank-prayers")),
    ...(await import("../../../storage/prayers/prayers")),
  };
}

it.each([
  ["phil 4:6", [{ anchor: { reference: "Philippians 4:6", text: "Be anxious for nothing" } }]],
  ["soon", []],
])("a new prayer left while %j was being typed", async (typed, left) => {
  const id = (await app.createBlankPrayer())?.id ?? "";
  // The screen that goes clears blank drafts away at the same time.
  await Promise.all([app.deletePrayerUnlessOpen(id), app.keepTypedVerse(id, typed)]);
  platform = await platform.restart();
  app = await start();
  expect(await app.listPrayers()).toMatchObject(left);
});
