import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { openHome } from "../e2e/home/steps";
import { buildApp } from "../e2e/support/app";
import { backstage } from "../e2e/support/backstage";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { type Benchmark, formatMilliseconds, median } from "./benchmark";

const ROUNDS = 7;

export const home: readonly Benchmark[] = [
  {
    name: "First screen's script on Home with its workers, up to the Resume band",
    limit: "300 KB",
    run: () =>
      inInstalledApp(async (page) => {
        await page.addInitScript(() => {
          new MutationObserver((_changes, observer) => {
            if (!document.querySelector("[data-testid=home-resume-band]")) return;
            performance.mark("resume-band");
            observer.disconnect();
          }).observe(document, { childList: true, subtree: true });
        });
        await openHome(page);
        const scripts = await page.evaluate(() => {
          const shown = performance.getEntriesByName("resume-band")[0]?.startTime ?? Infinity;
          return performance
            .getEntriesByType("resource")
            .filter(({ name, startTime }) => name.endsWith(".js") && startTime < shown)
            .map(({ name }) => new URL(name).pathname);
        });
        const app = await buildApp();
        const files = await Promise.all(
          [...new Set(scripts)].map((path) => readFile(join(app, path))),
        );
        const bytes = files.reduce((sum, file) => sum + gzipSync(file).length, 0);
        return `${(bytes / 1000).toFixed(0)} KB`;
      }),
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
