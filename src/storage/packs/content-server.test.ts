import { expect, test } from "vitest";
import { installTestPlatform } from "../../platform/testing/install";
import { fetchContentPackManifest } from "./content-server";

const file = { sha256: "a", sizeBytes: 1, downloadUrl: "../../assets/study.db" };
const latest = {
  ...file,
  id: "study",
  kind: "study",
  version: "1",
  schemaVersion: 21,
  compression: "none",
  compressedSizeBytes: 1,
  files: { db: { ...file, filename: "study.db" } },
};

test("a manifest may name its files relative to itself", async () => {
  await installTestPlatform({ fetch: async () => Response.json({ latest }) });
  const manifest = await fetchContentPackManifest("study", "https://library.test/mobile");
  expect(manifest?.latest.files.db.downloadUrl).toBe("https://library.test/mobile/assets/study.db");
});
