import { openHome } from "../e2e/home/steps";
import { backstage } from "../e2e/support/backstage";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { weighScriptUpTo } from "../e2e/support/script-weight";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

const ROUNDS = 7;

export const home: readonly Benchmark[] = [
  {
    name: "First screen's script on Home with its workers, up to the Resume band",
    limit: "285 KB",
    run: () =>
      inInstalledApp((page) => weighScriptUpTo(page, "home-resume-band", () => openHome(page))),
  },
  {
    name: "Reading the desk on a return to Home, against the first time",
    limit: "0.5 ×",
    run: () =>
      inInstalledApp(async (page) => {
        // Away from Home, so that the first reading is the bench's own. Its code is there by then.
        await page.goto("/settings");
        await page.getByTestId("brand-startup-cover").waitFor({ state: "detached" });
        await page.waitForTimeout(2000);
        const first = await backstage(page, "timeDeskReads");
        const later: number[] = [];
        while (later.length < ROUNDS) later.push(await backstage(page, "timeDeskReads"));
        const again = median(later);
        return `${(again / first).toFixed(2)} × (${formatMilliseconds(again)}, ${formatMilliseconds(first)})`;
      }),
  },
];
