import { expect, test, vi } from "vitest";
import { flushOpenNote, flushOpenNotes, registerOpenNote } from "./open-notes";

test("a flush reaches the open notes that it names, and says whether all words are safe", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const saves = vi.fn(async () => true);
  const closeBroken = registerOpenNote("broken", () => Promise.reject(new Error("full")));
  const closeSound = registerOpenNote("sound", saves);

  expect(await flushOpenNote("not open")).toBe(true);
  expect(saves).not.toHaveBeenCalled();
  expect(await flushOpenNote("sound")).toBe(true);
  expect(await flushOpenNotes()).toBe(false);
  expect(saves).toHaveBeenCalledTimes(2);

  closeBroken();
  expect(await flushOpenNotes()).toBe(true);
  closeSound();
});
