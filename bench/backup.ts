import { openApp } from "../e2e/start/steps";
import { backstage } from "../e2e/support/backstage";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { type Benchmark, formatMilliseconds } from "./benchmark";

type Timings = Awaited<ReturnType<typeof measureInApp>>;
let timings: Promise<Timings> | null = null;

function measureInApp() {
  return inInstalledApp(async (page) => {
    await openApp(page, "/settings");
    return backstage(page, "measureBackup");
  });
}

const measured = async () => {
  timings ??= measureInApp();
  return timings;
};

const ratio = (work: keyof Timings, base: keyof Timings) => async () => {
  const { [work]: time, [base]: baseTime } = await measured();
  return `${(time / baseTime).toPrecision(2)} × (${Math.round(time)} ms)`;
};

export const backupBenchmarks: readonly Benchmark[] = [
  {
    name: "the backup text of 10,000 notes, against JSON.stringify of its rows",
    limit: "5 ×",
    run: ratio("archiveText", "stringify"),
  },
  {
    name: "the longest turn of the page while the backup of 10,000 notes is read",
    limit: "50 ms",
    run: async () => formatMilliseconds((await measured()).reading),
  },
  {
    name: "restoring 10,000 notes over as many, safety copy included, against a bare batch",
    limit: "3 ×",
    run: ratio("restore", "batch"),
  },
  { name: "a save during a copy, against the copy", limit: "0.1 ×", run: ratio("save", "copy") },
];
