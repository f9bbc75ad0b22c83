import type { MapSurfaceKind, MapSurfacePreset } from "../../contracts/map/surface-preset";
import type { MapTerrainMode } from "../../contracts/map/terrain";

const PRESETS: Readonly<Record<MapSurfaceKind, MapSurfacePreset>> = {
  "world-browser": {
    terrainDefault: "plate",
    terrainControlEnabled: true,
    romanRoutesAvailable: true,
    romanRoutesDefault: true,
    focusStrategy: "preserve-context",
    previewBehavior: "single",
    richPointPreviewMode: "eligible-only",
    pointLabelMode: "adaptive",
    contextLabelDensity: "rich",
    featureShapeMode: "adaptive",
    featureLabelMode: "adaptive",
    featureMarkerMode: "sparse",
  },
  "journey-focused": {
    terrainDefault: "land",
    terrainControlEnabled: true,
    romanRoutesAvailable: true,
    romanRoutesDefault: true,
    focusStrategy: "ensure-visible",
    previewBehavior: "cumulative",
    richPointPreviewMode: "none",
    pointLabelMode: "active-fallback",
    contextLabelDensity: "adaptive",
    featureShapeMode: "all",
    featureLabelMode: "all",
    featureMarkerMode: "selected-prominent",
  },
  "chapter-map": {
    terrainDefault: "plate",
    terrainControlEnabled: true,
    romanRoutesAvailable: true,
    romanRoutesDefault: true,
    focusStrategy: "fit-selection",
    previewBehavior: "single",
    richPointPreviewMode: "none",
    pointLabelMode: "adaptive",
    contextLabelDensity: "rich",
    featureShapeMode: "adaptive",
    featureLabelMode: "adaptive",
    featureMarkerMode: "selected-prominent",
  },
  "timeline-overview": {
    terrainDefault: "plate",
    terrainControlEnabled: true,
    romanRoutesAvailable: false,
    romanRoutesDefault: false,
    focusStrategy: "preserve-context",
    previewBehavior: "single",
    richPointPreviewMode: "none",
    pointLabelMode: "adaptive",
    contextLabelDensity: "adaptive",
    featureShapeMode: "adaptive",
    featureLabelMode: "adaptive",
    featureMarkerMode: "sparse",
  },
  "person-journeys": {
    terrainDefault: "land",
    terrainControlEnabled: true,
    romanRoutesAvailable: false,
    romanRoutesDefault: false,
    focusStrategy: "ensure-visible",
    previewBehavior: "single",
    richPointPreviewMode: "none",
    pointLabelMode: "active-only",
    contextLabelDensity: "sparse",
    featureShapeMode: "none",
    featureLabelMode: "none",
    featureMarkerMode: "selected-prominent",
  },
  "person-places": {
    terrainDefault: "plate",
    terrainControlEnabled: true,
    romanRoutesAvailable: false,
    romanRoutesDefault: false,
    focusStrategy: "ensure-visible",
    previewBehavior: "single",
    richPointPreviewMode: "eligible-only",
    pointLabelMode: "adaptive",
    contextLabelDensity: "adaptive",
    featureShapeMode: "adaptive",
    featureLabelMode: "adaptive",
    featureMarkerMode: "sparse",
  },
};

export function getMapSurfacePreset(kind: MapSurfaceKind): MapSurfacePreset {
  return PRESETS[kind];
}

export function getMapSurfaceDefaultTerrain(kind: MapSurfaceKind): MapTerrainMode {
  return PRESETS[kind].terrainDefault;
}
