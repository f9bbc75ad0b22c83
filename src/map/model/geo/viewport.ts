import {
  type MapBounds,
  type MapCoordinate,
  projectMapCoordinateToWorld,
} from "../../../contracts/map/projection";
import { unprojectWorldCoordinateToMapCoordinate } from "../../../core/map/encoded-ring";

/** How much of each edge of the map is covered, in pixels. */
export interface MapInsets {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
}

export interface MapFrame {
  readonly width: number;
  readonly height: number;
  readonly insets: MapInsets;
}

const SMALLEST_SPAN = 0.02;

/** In the projected plane, not the mean of the latitudes. */
export function getMapBoundsCenter([southWest, northEast]: MapBounds): MapCoordinate {
  const [west, south] = projectMapCoordinateToWorld(southWest);
  const [east, north] = projectMapCoordinateToWorld(northEast);
  return unprojectWorldCoordinateToMapCoordinate([(west + east) / 2, (south + north) / 2]);
}

/** The zoom at which the bounds just fit between the insets. */
export function getFittingZoom(bounds: MapBounds, { width, height, insets }: MapFrame): number {
  const [across, down] = getWorldSpans(bounds, SMALLEST_SPAN);
  const freeWidth = Math.max(1, width - insets.left - insets.right);
  const freeHeight = Math.max(1, height - insets.top - insets.bottom);
  return zoomOf(Math.min(freeWidth / across, freeHeight / down));
}

/** The lowest zoom at which the bounds cover the whole frame. */
export function getCoveringZoom(bounds: MapBounds, { width, height }: MapFrame): number {
  const [across, down] = getWorldSpans(bounds, 1);
  return zoomOf(Math.max(width / across, height / down));
}

/** The camera's centre that shows the coordinate in the middle between the insets. */
export function getCenterShowing(
  coordinate: MapCoordinate,
  insets: MapInsets,
  zoom: number,
): MapCoordinate {
  return shift(coordinate, insets, 1 / scaleOf(zoom));
}

/** The other way round: what a camera at this centre shows in the middle between the insets. */
export function getCoordinateShown(
  center: MapCoordinate,
  insets: MapInsets,
  zoom: number,
): MapCoordinate {
  return shift(center, insets, -1 / scaleOf(zoom));
}

export function isInsideBounds(
  [longitude, latitude]: MapCoordinate,
  [[west, south], [east, north]]: MapBounds,
): boolean {
  return longitude >= west && longitude <= east && latitude >= south && latitude <= north;
}

function shift(coordinate: MapCoordinate, insets: MapInsets, perPixel: number): MapCoordinate {
  const [x, y] = projectMapCoordinateToWorld(coordinate);
  return unprojectWorldCoordinateToMapCoordinate([
    x + ((insets.right - insets.left) / 2) * perPixel,
    y + ((insets.bottom - insets.top) / 2) * perPixel,
  ]);
}

function getWorldSpans([southWest, northEast]: MapBounds, least: number): [number, number] {
  const [west, south] = projectMapCoordinateToWorld(southWest);
  const [east, north] = projectMapCoordinateToWorld(northEast);
  return [Math.max(least, Math.abs(east - west)), Math.max(least, Math.abs(south - north))];
}

// A scale is pixels for each of the world's 256 units; at zoom 0 the world is 512 pixels wide.
const scaleOf = (zoom: number) => 2 ** (zoom + 1);
const zoomOf = (scale: number) => Math.log2(scale) - 1;
