import { afterEach, expect, it, vi } from "vitest";
import { createAutosave } from "./autosave";

afterEach(() => vi.useRealTimers());

it("writes once after a burst, and keeps a failed change until a write succeeds", async () => {
  vi.useFakeTimers();
  const write = vi.fn(async (_text: string) => {});
  write.mockRejectedValueOnce(new Error("The device is full."));
  const autosave = createAutosave(write);
  autosave.change("a");
  await vi.advanceTimersByTimeAsync(200);
  autosave.change("ab");
  await vi.advanceTimersByTimeAsync(260);
  expect(autosave.failure$.getState()).toBe("The device is full.");
  expect(await autosave.flush()).toBe(true);
  await autosave.flush();
  expect(write.mock.calls).toEqual([["ab"], ["ab"]]);
  expect(autosave.failure$.getState()).toBeNull();
});
