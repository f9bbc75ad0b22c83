import type { MapBounds, MapCoordinate } from "../../../contracts/map/projection";
import type { Camera, CameraMotion } from "../../../platform/map/types";
import {
  getCenterShowing,
  getCoordinateShown,
  getCoveringZoom,
  getFittingZoom,
  getMapBoundsCenter,
  isInsideBounds,
  type MapFrame,
  type MapInsets,
} from "../geo/viewport";
import {
  WORLD_CAMERA_DETAIL_MAX_ZOOM,
  WORLD_CAMERA_MAX_ZOOM,
  WORLD_RELIEF_DETAIL_BOUNDS,
} from "../terrain";

export interface CameraFrame extends MapFrame {
  readonly minZoom: number;
}

export interface CameraMove {
  readonly camera: Camera;
  readonly motion: CameraMotion;
}

const LOWEST_ZOOM = 1.05;
const ZOOM_STEP = 0.7;
const FOCUS_ZOOMS = { min: 5.8, max: 9 };
const DETAIL_ZOOMS = { min: WORLD_CAMERA_DETAIL_MAX_ZOOM, max: WORLD_CAMERA_DETAIL_MAX_ZOOM };
/** With less than this between the insets, in pixels, there is nothing worth keeping in view. */
const SMALLEST_CLEAR_BAND = 120;

export function buildCameraFrame(frame: MapFrame, limitBounds: MapBounds | null): CameraFrame {
  const covering = limitBounds ? getCoveringZoom(limitBounds, frame) : LOWEST_ZOOM;
  return { ...frame, minZoom: limit(covering, LOWEST_ZOOM, WORLD_CAMERA_DETAIL_MAX_ZOOM) };
}

/** Never closer than a focus would go: a single place would stand on empty ground. */
export function getFittedCamera(bounds: MapBounds, frame: CameraFrame): Camera {
  const middle = getMapBoundsCenter(bounds);
  const zoom = limit(getFittingZoom(bounds, frame), frame.minZoom, getFocusZooms(middle).max);
  return { center: getCenterShowing(middle, frame.insets, zoom), zoom };
}

export function moveToBounds(from: Camera, bounds: MapBounds, frame: CameraFrame): CameraMove {
  const camera = getFittedCamera(bounds, frame);
  const [[west, south], [east, north]] = bounds;
  const span = Math.max(east - west, north - south);
  const distance = distanceBetween(from.center, [(west + east) / 2, (south + north) / 2]);
  const change = Math.abs(camera.zoom - from.zoom);
  if (distance <= 0.65 && span <= 1.5 && change <= 0.8) return ease(camera, 300);
  if (distance <= 3.5 && span <= 6 && change <= 1.6) return ease(camera, 520);
  return { camera, motion: { duration: 880, easing: "fly" } };
}

export function moveToCoordinate(
  from: Camera,
  coordinate: MapCoordinate,
  frame: CameraFrame,
  minZoom = getFocusZooms(coordinate).min,
): CameraMove {
  const zoom = limit(Math.max(from.zoom, minZoom), frame.minZoom, getFocusZooms(coordinate).max);
  const camera = { center: getCenterShowing(coordinate, frame.insets, zoom), zoom };
  const distance = distanceBetween(from.center, camera.center);
  const change = Math.abs(zoom - from.zoom);
  if (distance <= 0.35 && change <= 0.45) return ease(camera, 260);
  if (distance <= 2.25 && change <= 1.2) return ease(camera, 480);
  return { camera, motion: { duration: 820, easing: "fly" } };
}

export function stepZoom({ center, zoom }: Camera, steps: 1 | -1, frame: CameraFrame): CameraMove {
  const next = limit(zoom + steps * ZOOM_STEP, frame.minZoom, getCoverageMaxZoom(center));
  return ease({ center, zoom: next }, 240);
}

/** Keeps what stood in the middle between the old insets in the middle between the new ones. */
export function reframe(from: Camera, before: MapInsets, frame: CameraFrame): CameraMove | null {
  const { height, insets, minZoom } = frame;
  if (height - insets.top - insets.bottom < SMALLEST_CLEAR_BAND) return null;
  const zoom = limit(from.zoom, minZoom, WORLD_CAMERA_DETAIL_MAX_ZOOM);
  const shown = getCoordinateShown(from.center, before, zoom);
  return ease({ center: getCenterShowing(shown, insets, zoom), zoom }, 360);
}

/** The way back from closer than the ground there bears; null when the camera may stay. */
export function correctZoom({ center, zoom }: Camera): CameraMove | null {
  const allowed = getCoverageMaxZoom(center);
  return zoom > allowed + 0.01 ? ease({ center, zoom: allowed }, 240) : null;
}

function getCoverageMaxZoom(at: MapCoordinate): number {
  return isInDetail(at) ? WORLD_CAMERA_DETAIL_MAX_ZOOM : WORLD_CAMERA_MAX_ZOOM;
}

function getFocusZooms(at: MapCoordinate) {
  return isInDetail(at) ? DETAIL_ZOOMS : FOCUS_ZOOMS;
}

function isInDetail(at: MapCoordinate): boolean {
  return isInsideBounds(at, WORLD_RELIEF_DETAIL_BOUNDS);
}

function ease(camera: Camera, duration: number): CameraMove {
  return { camera, motion: { duration, easing: "ease" } };
}

function distanceBetween(a: MapCoordinate, b: MapCoordinate): number {
  return Math.max(Math.abs(a[0] - b[0]), Math.abs(a[1] - b[1]));
}

function limit(value: number, low: number, high: number): number {
  return Math.min(Math.max(value, low), high);
}
