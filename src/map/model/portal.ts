import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapBounds } from "../../contracts/map/projection";
import { isTown } from "./features/ranks";

/**
 * An area is framed by its own bounds. A point shows the country around it, and so does a town:
 * its outline would fill the card with empty ground.
 */
export function buildAtlasFeaturePortalBounds(feature: MapGeographyFeature): MapBounds {
  if (feature.geometryKind !== "point" && !isTown(feature) && feature.bounds) return feature.bounds;
  const [longitude, latitude] = feature.representativePoint;
  return [
    [Math.max(-180, longitude - 0.55), Math.max(-85, latitude - 0.38)],
    [Math.min(180, longitude + 0.55), Math.min(85, latitude + 0.38)],
  ];
}
