import { expect, it } from "vitest";
import { ConnectionError } from "../../platform/net/connection-error";
import { downloadService } from "../../platform/net/download";
import { installTestPlatform } from "../../platform/testing/install";
import { downloadResumableWithSessionFallback } from "./transfer";

it.each([
  ["NSURLErrorDomain Code=-1 unknown", 2],
  ["Code=-10 no host", 1],
  ["BACKGROUND sessions are off", 2],
  ["", 1],
])("after the failure %j makes %i attempts", async (message, attempts) => {
  await installTestPlatform();
  const modes: unknown[] = [];
  downloadService.install(async ({ mode }) => {
    modes.push(mode);
    if (mode === "background") throw new Error(message);
    return { status: 200, sizeBytes: 1 };
  });
  const reported: unknown[] = [];
  const result = downloadResumableWithSessionFallback({
    url: "https://app.test/a.db",
    destination: "file:///cache/a.db",
    onProgress: () => {},
    onForegroundFallback: (error) => reported.push(error),
  });
  if (attempts === 1) await expect(result).rejects.toThrow(message);
  else expect(await result).toBe("file:///cache/a.db");
  expect(modes).toEqual(["background", "foreground"].slice(0, attempts));
  expect(reported).toHaveLength(attempts - 1);
});

it.each([
  [502, true],
  [404, false],
])("a file refused with %i may come later: %s", async (status, isLater) => {
  await installTestPlatform();
  downloadService.install(async () => ({ status, sizeBytes: 0 }));
  const failure = await downloadResumableWithSessionFallback({
    url: "https://app.test/a.db",
    destination: "file:///cache/a.db",
    onProgress: () => {},
    onForegroundFallback: () => {},
  }).catch((error: unknown) => error);
  expect([failure instanceof Error, failure instanceof ConnectionError]).toEqual([true, isLater]);
});
