import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { keyValueStore } from "../../platform/kv/kv";
import { setAppState } from "../../platform/system/life-cycle";
import { installTestPlatform } from "../../platform/testing/install";
import { unsentWords } from "../../storage/records/unsaved-copies";
import { joinUnsentWords, keepUnsentWords } from "./unsent-words";

beforeEach(async () => {
  await installTestPlatform();
  vi.useFakeTimers();
});
afterEach(() => {
  setAppState("active");
  vi.useRealTimers();
});

it("stores what is typed after a moment, and at once when the page leaves", () => {
  const write = vi.spyOn(keyValueStore.get(), "set");
  for (const typed of ["S", "So", "So "]) keepUnsentWords("verse", typed);
  expect([write.mock.calls.length, joinUnsentWords("verse", "loved")]).toEqual([0, "So \nloved"]);
  vi.runAllTimers();
  expect([write.mock.calls.length, unsentWords.read("verse")]).toEqual([1, "So "]);

  keepUnsentWords("verse", "So loved");
  keepUnsentWords("word", "Agape");
  setAppState("background");
  expect(["verse", "word"].map(unsentWords.read)).toEqual(["So loved", "Agape"]);
  keepUnsentWords("verse", "  ");
  expect(joinUnsentWords("verse", "loved")).toBe("loved");
  vi.runAllTimers();
  expect(unsentWords.listIds()).toEqual(["word"]);
});
