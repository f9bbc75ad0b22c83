import type { MapCoordinate } from "../../../contracts/map/projection";
import type { ScreenRect } from "./records";
import { type AtlasScreen, projectAtlasCoordinate } from "./screen";

/** In pixels. */
const BEAD = 10;

/** The drawn lines as beads, which no card covers. */
export function listLineBoxes(
  lines: readonly (readonly MapCoordinate[])[],
  screen: AtlasScreen,
): ScreenRect[] {
  return lines.flatMap((line) => {
    const points = line.map((coordinate) => projectAtlasCoordinate(coordinate, screen));
    return points.flatMap((end, index) => {
      const start = points[index - 1] ?? end;
      const isFarOff =
        Math.max(start.x, end.x) < 0 ||
        Math.max(start.y, end.y) < 0 ||
        Math.min(start.x, end.x) > screen.width ||
        Math.min(start.y, end.y) > screen.height;
      if (isFarOff) return [];
      const steps = Math.max(1, Math.ceil(Math.hypot(end.x - start.x, end.y - start.y) / BEAD));
      return Array.from({ length: steps }, (_, step) => ({
        x: start.x + ((end.x - start.x) * step) / steps - BEAD / 2,
        y: start.y + ((end.y - start.y) * step) / steps - BEAD / 2,
        width: BEAD,
        height: BEAD,
      }));
    });
  });
}
