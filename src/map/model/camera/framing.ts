import type { MapBounds, MapCoordinate } from "../../../contracts/map/projection";
import { clamp } from "../../../core/clamp";
import type { Camera, CameraLimits } from "../../../platform/map/types";
import type { Size } from "../../../platform/view/types";
import {
  fitMapBoundsToViewport,
  getCoordinateShownAtScale,
  getMapBoundsCenter,
  getMapCenterForCoordinateAtScale,
  type MapFitStrategy,
  type MapInsets,
  scaleOfZoom,
  zoomOfScale,
} from "../geo/viewport";
import { getSelectionFocusZoomRange } from "./limits";

/** The window through which the camera looks. */
export interface CameraFrame {
  readonly size: Size;
  readonly insets: MapInsets;
  readonly limits: CameraLimits;
}

export const DEFAULT_INSETS = {
  preview: { top: 18, right: 18, bottom: 22, left: 18 },
  full: { top: 84, right: 104, bottom: 168, left: 72 },
} as const;

/** With less than this between the insets, in pixels, there is nothing worth keeping in view. */
const SMALLEST_CLEAR_BAND = 120;

/** Never closer than the ground has detail for: a single place would stand on a blur. */
export function frameBounds(
  bounds: MapBounds,
  frame: CameraFrame,
  strategy: MapFitStrategy = "contain",
): Camera {
  const { scale } = fitMapBoundsToViewport(bounds, frame.size, frame.insets, strategy);
  const center = getMapBoundsCenter(bounds);
  const { opening } = getSelectionFocusZoomRange(center);
  return centerOn(center, Math.min(zoomOfScale(scale), opening), frame);
}

/** Comes as close as `minZoom` at least, and draws back only from closer than a focus goes. */
export function frameCoordinate(
  coordinate: MapCoordinate,
  frame: CameraFrame,
  fromZoom: number,
  minZoom = getSelectionFocusZoomRange(coordinate).min,
): Camera {
  return centerOn(coordinate, Math.max(fromZoom, minZoom), frame);
}

export function hasClearBand({ size, insets }: CameraFrame): boolean {
  return size.height - insets.top - insets.bottom >= SMALLEST_CLEAR_BAND;
}

/** Keeps what stood in the middle between the old insets in the middle between the new ones. */
export function getWorldPaddingReframe(
  camera: Camera,
  previousInsets: MapInsets,
  { insets, limits }: CameraFrame,
): Camera {
  const zoom = clamp(camera.zoom, limits.minZoom, limits.maxZoom);
  const scale = scaleOfZoom(zoom);
  const shown = getCoordinateShownAtScale(camera.center, previousInsets, scale);
  return { center: getMapCenterForCoordinateAtScale(shown, insets, scale), zoom };
}

function centerOn(at: MapCoordinate, wished: number, { insets, limits }: CameraFrame): Camera {
  const zoom = clamp(wished, limits.minZoom, getSelectionFocusZoomRange(at).max);
  return { center: getMapCenterForCoordinateAtScale(at, insets, scaleOfZoom(zoom)), zoom };
}
