import { expect, it } from "vitest";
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
