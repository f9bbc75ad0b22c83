import { openAtlas } from "../e2e/atlas/steps";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { switchOffWebGL } from "../e2e/support/without-webgl";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

export const atlasListBenchmarks: readonly Benchmark[] = [
  {
    name: "Atlas list: opening all places, against a search with about 20 rows",
    limit: "1.5 ×",
    run: () =>
      inInstalledApp(async (page) => {
        await switchOffWebGL(page);
        const { rail, field, rows } = await openAtlas(page);
        await rail.tap();
        await field.focus();
        const cdp = await page.context().newCDPSession(page);
        // The thread's own time, which other work on the machine does not lengthen.
        await cdp.send("Performance.enable", { timeDomain: "threadTicks" });
        const workTime = async () => {
          const { metrics } = await cdp.send("Performance.getMetrics");
          const work = metrics.filter(({ name }) =>
            /^(Script|Layout|RecalcStyle)Duration$/.test(name),
          );
          return 1000 * work.reduce((sum, { value }) => sum + value, 0);
        };
        const timeList = async (query: string) => {
          await field.fill("nothing of that name");
          await rows.first().waitFor({ state: "detached" });
          const before = await workTime();
          await field.fill(query);
          await page.waitForSelector('[data-testid=world-root-list] [data-index="10"]');
          return (await workTime()) - before;
        };
        const all: number[] = [];
        const few: number[] = [];
        for (let round = 0; round < 11; round++) {
          all.push(await timeList(""));
          few.push(await timeList("sea"));
        }
        return `${(median(all) / median(few)).toFixed(2)} × (${formatMilliseconds(median(all))})`;
      }),
  },
];
