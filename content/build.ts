// Builds the library into content/dist.
import { fork } from "node:child_process";
import { renameSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { createProgress } from "./pipeline/progress";
import { writeStudyFiles } from "./study/study-files";

const placeOf = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const DIST = placeOf("dist/");

const progress = createProgress();
const files = await writePacks();
if (files === null) process.exit(1);
progress.show("Writing the studies of each chapter");
const chapters = files.filter((name) => name.startsWith("chapters/"));
const studies = await writeStudyFiles(chapters, ".new");
// Everything is on the disk before the first file is replaced. The stamp comes last.
for (const name of [...studies, ...files]) renameSync(`${DIST}${name}.new`, DIST + name);
progress.end();
console.log(`The library is ready after ${progress.seconds()} seconds.`);

/**
 * Returns the names of the files, or null if there was a fault. In a process of its own, because it takes 3 GB of
 * memory, and the studies need 2.
 */
function writePacks(): Promise<readonly string[] | null> {
  const execArgv = [
    ...process.execArgv,
    // With the usual 16 MB for new objects, collecting garbage takes twice as long.
    "--max-semi-space-size=64",
    // The limit on a laptop with 8 GB. On larger machines, garbage would pile up.
    "--max-old-space-size=2048",
  ];
  const writer = fork(placeOf("write-packs.ts"), { execArgv });
  process.once("exit", () => writer.kill());
  let files: readonly string[] | null = null;
  writer.once("message", (names: readonly string[]) => {
    files = names;
  });
  return new Promise((resolve) =>
    writer.once("close", (code) => resolve(code === 0 ? files : null)),
  );
}
