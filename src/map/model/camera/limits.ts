import type { MapBounds, MapCoordinate } from "../../../contracts/map/projection";
import { clamp } from "../../../core/clamp";
import type { CameraLimits } from "../../../platform/map/types";
import type { Size } from "../../../platform/view/types";
import { getViewportContainedZoomForBounds, isInsideBounds } from "../geo/viewport";
import { getTileSets } from "../tile-sets";

const LOWEST_ZOOM = 1.05;
const FOCUS_ZOOMS = { min: 5.8, max: 9 };

/** The bounds always fill the view. */
export function buildCameraLimits(bounds: MapBounds | null, size: Size): CameraLimits {
  const { cameraMaxZoom, detailMaxZoom } = getTileSets();
  const maxZoom = Math.max(cameraMaxZoom, detailMaxZoom);
  const covering = bounds ? getViewportContainedZoomForBounds(bounds, size) : LOWEST_ZOOM;
  return { minZoom: clamp(covering, LOWEST_ZOOM, maxZoom), maxZoom, bounds };
}

/** How close the ground there bears to be seen. */
export function getTerrainCoverageMaxZoom(at: MapCoordinate): number {
  const { cameraMaxZoom, detailBounds, detailMaxZoom } = getTileSets();
  return isInsideBounds(at, detailBounds) ? detailMaxZoom : cameraMaxZoom;
}

export function getSelectionFocusZoomRange(at: MapCoordinate): typeof FOCUS_ZOOMS {
  const { cameraMaxZoom, detailBounds, detailMaxZoom } = getTileSets();
  if (isInsideBounds(at, detailBounds)) return { min: detailMaxZoom, max: detailMaxZoom };
  return { min: FOCUS_ZOOMS.min, max: Math.min(FOCUS_ZOOMS.max, cameraMaxZoom) };
}
