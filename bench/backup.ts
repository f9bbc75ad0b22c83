import { openApp } from "../e2e/start/steps";
import { backstage } from "../e2e/support/backstage";
import { inInstalledApp } from "../e2e/support/bench-browser";
import type { Benchmark } from "./benchmark";

type Timings = Awaited<ReturnType<typeof measureInApp>>;
let timings: Promise<Timings> | null = null;

function measureInApp() {
  return inInstalledApp(async (page) => {
    await openApp(page, "/settings");
    return backstage(page, "measureBackup");
  });
}

const ratio = (measured: keyof Timings, base: keyof Timings) => async () => {
  timings ??= measureInApp();
  const { [measured]: time, [base]: baseTime } = await timings;
  return `${(time / baseTime).toPrecision(2)} × (${Math.round(time)} ms)`;
};

export const backupBenchmarks: readonly Benchmark[] = [
  {
    name: "the backup text of 10,000 notes, against JSON.stringify of its rows",
    limit: "5 ×",
    run: ratio("archiveText", "stringify"),
  },
  {
    name: "restoring 10,000 notes over as many, safety copy included, against a bare batch",
    limit: "3 ×",
    run: ratio("restore", "batch"),
  },
  { name: "a save during a copy, against the copy", limit: "0.1 ×", run: ratio("save", "copy") },
];
