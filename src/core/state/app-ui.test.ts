import { beforeEach, expect, it, vi } from "vitest";
import type { KeyValueStore } from "../../platform/kv/kv";
import { createMemoryKeyValueStore } from "../../platform/kv/memory";

let stored: KeyValueStore = createMemoryKeyValueStore();

beforeEach(() => {
  stored = createMemoryKeyValueStore();
  vi.resetModules();
});

// Preferences are read as the module loads, so each test loads its own.
async function loadAppUi(store = stored) {
  const { keyValueStore } = await import("../../platform/kv/kv");
  keyValueStore.install(store);
  return import("./app-ui");
}

it("starts with the stored preferences and drops keys of earlier versions", async () => {
  stored.set("selvandrine:preferred-translation-id", " nkjv ");
  stored.set("selvandrine:word-underline-density", "all");
  stored.set("selvandrine:fums-device-id", "old");
  const { appUi$ } = await loadAppUi();
  expect(appUi$.getState().preferences).toEqual({
    translationId: "nkjv",
    wordUnderlineDensity: "all",
  });
  expect(stored.getString("selvandrine:fums-device-id")).toBeNull();
});

it("starts with the defaults when nothing valid can be read", async () => {
  const defaults = { translationId: "bsb", wordUnderlineDensity: "key" };
  stored.set("selvandrine:preferred-translation-id", "ESV");
  expect((await loadAppUi()).appUi$.getState().preferences).toEqual(defaults);

  vi.resetModules();
  const fail = () => {
    throw new Error("blocked");
  };
  const refused = { getString: fail, set: fail, remove: fail };
  const { appUi$, setPreferredTranslationId } = await loadAppUi(refused);
  expect(appUi$.getState().preferences).toEqual(defaults);
  expect(() => setPreferredTranslationId("NIV")).toThrow("blocked");
  expect(appUi$.getState().preferences).toEqual(defaults);
});

it("publishes and keeps preferences", async () => {
  const { appUi$, setPreferredTranslationId, setWordUnderlineDensity } = await loadAppUi();
  setPreferredTranslationId(" Niv ");
  setWordUnderlineDensity("none");
  expect(appUi$.getState().preferences).toEqual({
    translationId: "niv",
    wordUnderlineDensity: "key",
  });
  expect(stored.getString("selvandrine:preferred-translation-id")).toBe("NIV");
  setPreferredTranslationId("  ");
  expect(appUi$.getState().preferences.translationId).toBe("bsb");
  expect(stored.getString("selvandrine:preferred-translation-id")).toBe("BSB");
});

it("follows the start-up, one change at a time", async () => {
  const { appUi$, setBootstrapPhase, setBootstrapStatus } = await loadAppUi();
  vi.useFakeTimers({ now: 1000 });
  const bootstrap = () => appUi$.getState().bootstrap;
  let changes = 0;
  appUi$.subscribe(() => {
    changes += 1;
  });

  setBootstrapPhase("copy", { message: "Copying", progress: 12.5, bytesWritten: 7 });
  expect(bootstrap()).toMatchObject({ progress: 13, phaseStartedAt: 1000, updatedAt: 1000 });
  vi.setSystemTime(2000);
  setBootstrapPhase("copy", { progress: 120 });
  expect(bootstrap()).toMatchObject({
    message: "Copying",
    progress: 100,
    phaseStartedAt: 1000,
    updatedAt: 2000,
  });
  setBootstrapPhase("copy", { progress: -3 });
  expect(bootstrap().progress).toBe(0);
  setBootstrapPhase("copy", { progress: Number.NaN });
  expect(bootstrap().progress).toBeNull();
  expect(changes).toBe(4);

  setBootstrapStatus("error", "disk full");
  expect(bootstrap()).toMatchObject({
    error: "disk full",
    detail: "disk full",
    bytesWritten: 7,
    ready: false,
  });
  setBootstrapStatus("ready");
  expect(bootstrap()).toMatchObject({
    ready: true,
    error: null,
    message: null,
    progress: 100,
    hydratedAt: 2000,
  });
  vi.useRealTimers();
});

it("counts installs of content packs", async () => {
  const { appUi$, bumpContentPackRevision } = await loadAppUi();
  bumpContentPackRevision("study");
  bumpContentPackRevision("map");
  bumpContentPackRevision("map");
  expect(appUi$.getState().contentPacks).toEqual({ studyRevision: 1, mapRevision: 2 });
});
