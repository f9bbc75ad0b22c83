import { createHash } from "node:crypto";
import { existsSync, mkdirSync, renameSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { listPublishedFiles, type PublishedFile } from "./published";

const AT_ONCE = 8;
const PATIENCE = 20_000;

/**
 * Fetches the sources that none of the folders has into the cache. Returns why it gave up, or null:
 * without a network the build goes on with the installed packages.
 */
export async function downloadMissingSources(
  folders: readonly string[],
  cache: string,
): Promise<string | null> {
  const missing = listPublishedFiles().filter(
    ({ path }) => ![...folders, cache].some((folder) => existsSync(join(folder, path))),
  );
  // One by itself, so that a machine without a network waits once and not for every file.
  const [first, ...others] = missing;
  try {
    if (first !== undefined) await download(first, cache);
    const workers = Array.from({ length: AT_ONCE }, async () => {
      for (let file = others.pop(); file !== undefined; file = others.pop()) {
        await download(file, cache);
      }
    });
    await Promise.all(workers);
    return null;
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

async function download({ path, address, sha256 }: PublishedFile, cache: string): Promise<void> {
  const response = await fetch(address, { signal: AbortSignal.timeout(PATIENCE) });
  if (!response.ok) throw new Error(`${address} answered ${response.status}.`);
  const bytes = new Uint8Array(await response.arrayBuffer());
  const digest = createHash("sha256").update(bytes).digest("hex");
  if (digest !== sha256) throw new Error(`${address} is not the file that was expected.`);
  const target = join(cache, path);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(`${target}.part`, bytes);
  renameSync(`${target}.part`, target);
}
