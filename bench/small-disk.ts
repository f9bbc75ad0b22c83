import { buildApp } from "../e2e/support/app";
import type { Benchmark } from "./benchmark";
import { canMountDisk } from "./small-disk/disk";
import { chooseWholeBrowser } from "./small-disk/phone";
import { readPlan } from "./small-disk/plan";
import { prepareDays } from "./small-disk/run";

/** Every kind of step but a first visit, with the disk full at the worst of them. */
const DAY = `
  write note1 0 1000, write prayer1 0 1000, write thought 0 300, insert note1, cut note1, backup,
  fill 0, write note1 0 3000, export, window, write note1 0 3000, reload, release, leave 500, room,
  import letter1, delete letter1, undo, write note2 0 1000, restore, recover, fill 262144, tomorrow,
  write note1 0 3000, kill`;

export const smallDiskBenchmarks: readonly Benchmark[] = [
  {
    name: "words that outlast a day on a disk that fills up",
    limit: "all of them",
    async run() {
      if (!canMountDisk() || !chooseWholeBrowser()) {
        return "not measured, it needs Linux, root and a whole Chromium";
      }
      const play = await prepareDays({
        dist: await buildApp(),
        port: 0,
        diskMegabytes: 1000,
        lastRoom: 400,
        isPromised: true,
      });
      const { faults, promised } = await play(readPlan(DAY), () => {});
      return [`${promised - faults.length} of ${promised} words`, ...faults].join(", ");
    },
  },
];
