import {
  type MapBounds,
  type MapCoordinate,
  projectMapCoordinateToWorld,
} from "../../../contracts/map/projection";
import type { ScreenPoint } from "../../../platform/map/types";
import { projectBoundsToWorld } from "../geo/viewport";

/** What the map shows, and how large it is in pixels. */
export interface AtlasScreen {
  readonly bounds: MapBounds;
  readonly width: number;
  readonly height: number;
}

const SMALLEST_SPAN = 0.000001;

export function projectAtlasCoordinate(
  coordinate: MapCoordinate,
  { bounds, width, height }: AtlasScreen,
): ScreenPoint {
  const [x, y] = projectMapCoordinateToWorld(coordinate);
  const { minX, minY, maxX, maxY } = projectBoundsToWorld(bounds);
  return {
    x: ((x - minX) / Math.max(maxX - minX, SMALLEST_SPAN)) * width,
    y: ((y - minY) / Math.max(maxY - minY, SMALLEST_SPAN)) * height,
  };
}

export function hasSize({ width, height }: Omit<AtlasScreen, "bounds">): boolean {
  return width > 0 && height > 0;
}
