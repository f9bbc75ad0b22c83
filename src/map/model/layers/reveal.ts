import { LIT_PLATE_PALETTE as lit } from "../palette";
import { layerId } from "./expressions";
import { ROUTE_HALO_COLOR } from "./routes";

/** Of a line's length: how far the head of the drawn part fades out. */
const REVEAL_EDGE = 0.018;
const UNREVEALED = "rgba(184, 122, 36, 0)";

const REVEALED_LINES = [
  ["route-selected-halo", ROUTE_HALO_COLOR],
  ["route-selected-land-line", lit.amberDeep],
  ["route-selected-sea-line", lit.amberDeep],
  ["route-selected-ahead-line", lit.amberDeep],
  ["traces-past", lit.amberDeep],
  ["traces-ahead", lit.amberDeep],
] as const;

/** The "line-gradient" of each line of a journey that draws itself; null once it is whole. */
export function buildRevealPaint(progress: number): (readonly [string, unknown])[] {
  return REVEALED_LINES.map(([name, color]) => [
    layerId(name),
    progress < 1 ? buildTraceRevealGradient(color, progress) : null,
  ]);
}

function buildTraceRevealGradient(color: string, progress: number): unknown {
  const stops =
    progress <= 0
      ? [0, UNREVEALED, 1, UNREVEALED]
      : [progress, color, Math.min(1, progress + REVEAL_EDGE), UNREVEALED];
  return ["interpolate", ["linear"], ["line-progress"], ...stops];
}
