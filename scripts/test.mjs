// Everything that must hold, from a fresh clone: types, lint, unit tests, build, journeys.
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { ensureChromium } from "./browser.mjs";
import { buildLibraryIfOutdated, installPackages, ROOT, run } from "./setup.mjs";

const reports = join(ROOT, ".cache/reports");
let passed = 0;
let failed = 0;

function check(name, succeeded) {
  console.log(`${succeeded ? "✓" : "✗"} ${name}`);
  if (succeeded) passed += 1;
  else failed += 1;
  return succeeded;
}

function tests(name, file, succeeded) {
  let counts = { passed: 0, failed: 0 };
  try {
    const report = JSON.parse(readFileSync(join(reports, file), "utf8"));
    counts = {
      passed: report.numPassedTests ?? report.stats.expected,
      failed: report.numFailedTests ?? report.stats.unexpected,
    };
  } catch {}
  // A run that broke off without naming a failed test still failed.
  if (!succeeded && counts.failed === 0) counts.failed = 1;
  passed += counts.passed;
  failed += counts.failed;
  console.log(`${succeeded ? "✓" : "✗"} ${name}: ${counts.passed} passed, ${counts.failed} failed`);
}

try {
  installPackages();
  rmSync(reports, { recursive: true, force: true });
  mkdirSync(reports, { recursive: true });
  const chromium = ensureChromium();
  check("types", run("tsc", ["--noEmit"]));
  check("lint", run("npm", ["run", "--silent", "lint"]));
  buildLibraryIfOutdated();
  tests(
    "unit tests",
    "unit.json",
    run(
      "vitest",
      [
        "run",
        "--reporter=dot",
        "--silent",
        "--reporter=json",
        `--outputFile.json=${join(reports, "unit.json")}`,
      ],
      process.stdout.isTTY ? {} : { NO_COLOR: "1" },
    ),
  );
  if (check("build", run("vite", ["build", "--logLevel", "warn"]))) {
    tests(
      "journeys",
      "journeys.json",
      run(
        "playwright",
        ["test", "--forbid-only", "--grep-invert=scratch/", "--reporter=list,json"],
        {
          CHROMIUM_PATH: chromium,
          PLAYWRIGHT_JSON_OUTPUT_FILE: join(reports, "journeys.json"),
        },
      ),
    );
  }
} catch (error) {
  console.error(error.message);
  failed += 1;
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
