import { execFile } from "node:child_process";
import { join } from "node:path";
import { promisify } from "node:util";
import { ROOT } from "../../scripts/setup.mjs";

const VITE = join(ROOT, "node_modules/vite/bin/vite.js");

interface Build {
  readonly config: string;
  readonly into: string;
  readonly env?: Readonly<Record<string, string>>;
}

/** In a process of its own, since a configuration reads the environment as it loads. */
export async function buildSite({ config, into, env }: Build): Promise<void> {
  const options = ["--config", join(ROOT, config), "--outDir", into, "--mode", "journeys"];
  await promisify(execFile)(process.execPath, [VITE, "build", ...options, "--logLevel", "error"], {
    cwd: ROOT,
    env: { ...process.env, ...env },
  });
}
