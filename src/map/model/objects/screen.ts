import {
  type MapBounds,
  type MapCoordinate,
  projectMapCoordinateToWorld,
} from "../../../contracts/map/projection";
import { unprojectWorldCoordinateToMapCoordinate } from "../../../core/map/encoded-ring";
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

export function unprojectAtlasPoint(
  { x, y }: ScreenPoint,
  { bounds, width, height }: AtlasScreen,
): MapCoordinate {
  const { minX, minY, maxX, maxY } = projectBoundsToWorld(bounds);
  return unprojectWorldCoordinateToMapCoordinate([
    minX + (x / width) * (maxX - minX),
    minY + (y / height) * (maxY - minY),
  ]);
}

export function hasSize({ width, height }: Omit<AtlasScreen, "bounds">): boolean {
  return width > 0 && height > 0;
}
