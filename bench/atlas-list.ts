import { openAtlas } from "../e2e/atlas/steps";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { startThreadClock } from "../e2e/support/key-cost";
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
        const workTime = await startThreadClock(page, /^(Script|Layout|RecalcStyle)Duration$/);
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
