import { MapSurfaceLineSchema } from "../src/contracts/map/surface";
import { type Benchmark, measure } from "./benchmark";

const LINE = JSON.stringify({
  id: "line",
  title: "Line",
  emphasis: "primary",
  coordinates: Array.from({ length: 20_000 }, (_, index) => [30 + index / 5000, 31.5]),
});

export const contractBenchmarks: readonly Benchmark[] = [
  {
    name: "check a map line of 20,000 points, against parsing its JSON",
    limit: "0.5 x",
    run() {
      const line: unknown = JSON.parse(LINE);
      const check = measure(() => MapSurfaceLineSchema.parse(line), 20);
      const parse = measure(() => JSON.parse(LINE), 20);
      return `${(check / parse).toPrecision(2)} x`;
    },
  },
];
