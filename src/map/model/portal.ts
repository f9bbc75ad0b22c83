import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapBounds } from "../../contracts/map/projection";

/** An area is framed by its own bounds, a point with the country around it. */
export function buildAtlasFeaturePortalBounds(feature: MapGeographyFeature): MapBounds {
  if (feature.geometryKind !== "point" && feature.bounds) return feature.bounds;
  const [longitude, latitude] = feature.representativePoint;
  return [
    [Math.max(-180, longitude - 0.55), Math.max(-85, latitude - 0.38)],
    [Math.min(180, longitude + 0.55), Math.min(85, latitude + 0.38)],
  ];
}
