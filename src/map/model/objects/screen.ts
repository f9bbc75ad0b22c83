import type { MapBounds, MapCoordinate } from "../../../contracts/map/projection";
import type { ScreenPoint } from "../../../platform/map/types";
import type { ScreenRect } from "./records";

/** What the map shows, and how large it is in pixels. */
export interface AtlasScreen {
  readonly bounds: MapBounds;
  readonly width: number;
  readonly height: number;
}

const SMALLEST_SPAN = 0.000001;

/** Linear in degrees, and so a little off in latitude where the view is large. */
export function projectAtlasCoordinate(
  [longitude, latitude]: MapCoordinate,
  { bounds: [[west, south], [east, north]], width, height }: AtlasScreen,
): ScreenPoint {
  return {
    x: ((longitude - west) / Math.max(east - west, SMALLEST_SPAN)) * width,
    y: (1 - (latitude - south) / Math.max(north - south, SMALLEST_SPAN)) * height,
  };
}

export function hasSize({ width, height }: Omit<AtlasScreen, "bounds">): boolean {
  return width > 0 && height > 0;
}

/** Boxes that only touch do not. */
export function overlaps(a: ScreenRect, b: ScreenRect): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}
