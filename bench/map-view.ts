import { build } from "vite";
import { expectDrawn } from "../e2e/map/map-steps";
import { openApp } from "../e2e/start/steps";
import { inInstalledApp } from "../e2e/support/bench-browser";
import { countCommits } from "../e2e/support/commits";
import { createFinger } from "../e2e/support/touch";
import { findFirstScreenChunks } from "../scripts/first-screen-plugin.mjs";
import { buildRouteNetworkCollection } from "../src/map/model/features/network";
import { listCanonicalRoutePayloadsSync } from "../src/repositories/map/rows/routes";
import { type Benchmark, formatMilliseconds, measure } from "./benchmark";
import { withLibrary } from "./benchmark-library";

const MAP_CODE = /\/src\/(platform\/)?map\/|\/maplibre-gl\//;

export const mapViewBenchmarks: readonly Benchmark[] = [
  {
    name: "map: the route network, against JSON.stringify of the same lines",
    limit: "5 ×",
    run: () =>
      withLibrary(() => {
        const routes = listCanonicalRoutePayloadsSync();
        const lines = buildRouteNetworkCollection(routes, null).features.map((run) => run.geometry);
        const own = measure(() => buildRouteNetworkCollection(routes, null), 50);
        const base = measure(() => JSON.stringify(lines), 50);
        return `${(own / base).toFixed(1)} × (${formatMilliseconds(own)})`;
      }),
  },
  {
    name: "map: React renders during a drag",
    limit: "0",
    run: () =>
      inInstalledApp(async (page) => {
        const takeCommits = await countCommits(page);
        await openApp(page, "/map/chapter/Acts/16");
        await expectDrawn(page);
        const finger = await createFinger(page);
        await takeCommits();
        await finger.down(300, 300);
        for (let x = 290; x > 60; x -= 10) await finger.move(x, 300);
        return `${await takeCommits()}`;
      }),
  },
  {
    name: "map: modules of the map in the first screen's script",
    limit: "0",
    run: countFirstModules,
  },
];

async function countFirstModules(): Promise<string> {
  const result = await build({ mode: "bench", logLevel: "silent", build: { write: false } });
  if (!("output" in result)) throw new Error("The build made no bundle.");
  const bundle = Object.fromEntries(result.output.map((file) => [file.fileName, file]));
  const modules: string[] = [...findFirstScreenChunks(bundle)].flatMap((chunk) => chunk.moduleIds);
  return `${modules.filter((id) => MAP_CODE.test(id)).length} of ${modules.length}`;
}
