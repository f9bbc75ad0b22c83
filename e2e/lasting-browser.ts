import { mkdtemp, readlink, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Journey, JourneyContext } from "./journey";

/**
 * For `launchPersistent`, with files on the disk: a browser that forgets everything keeps them in
 * memory, without limit.
 */
export function inFolder(
  work: (context: JourneyContext, folder: string) => Promise<void>,
): Journey["run"] {
  return async (context) => {
    const folder = await mkdtemp(join(tmpdir(), "browser-"));
    await work(context, folder);
    await rm(folder, { recursive: true, force: true });
  };
}

/** The browser names its own process in the lock of its folder. */
export async function killBrowser(folder: string): Promise<void> {
  const owner = await readlink(join(folder, "SingletonLock"));
  process.kill(Number(owner.slice(owner.lastIndexOf("-") + 1)), "SIGKILL");
  await rm(join(folder, "SingletonLock"), { force: true });
}
