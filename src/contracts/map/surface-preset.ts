import * as z from "zod/mini";
import { flag, record } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { MAP_TERRAIN_MODES } from "./terrain";

export const MapTerrainModeSchema = lazySchema(() => z.enum(MAP_TERRAIN_MODES));

export const MapSurfaceKindSchema = lazySchema(() =>
  z.enum([
    "world-browser",
    "journey-focused",
    "chapter-map",
    "timeline-overview",
    "person-journeys",
    "person-places",
  ]),
);
export type MapSurfaceKind = Infer<typeof MapSurfaceKindSchema>;

export const MapFocusStrategySchema = lazySchema(() =>
  z.enum(["preserve-context", "fit-selection", "ensure-visible"]),
);
export type MapFocusStrategy = Infer<typeof MapFocusStrategySchema>;

export const MapPreviewBehaviorSchema = lazySchema(() => z.enum(["none", "single", "cumulative"]));
export type MapPreviewBehavior = Infer<typeof MapPreviewBehaviorSchema>;

export const MapRichPointPreviewModeSchema = lazySchema(() => z.enum(["none", "eligible-only"]));
export type MapRichPointPreviewMode = Infer<typeof MapRichPointPreviewModeSchema>;

export const MapPointLabelModeSchema = lazySchema(() =>
  z.enum(["off", "active-only", "active-fallback", "adaptive", "all"]),
);
export type MapPointLabelMode = Infer<typeof MapPointLabelModeSchema>;

export const MapContextLabelDensitySchema = lazySchema(() =>
  z.enum(["sparse", "adaptive", "rich"]),
);
export type MapContextLabelDensity = Infer<typeof MapContextLabelDensitySchema>;

export const MapFeatureShapeModeSchema = lazySchema(() =>
  z.enum(["all", "selected-only", "none", "adaptive"]),
);
export type MapFeatureShapeMode = Infer<typeof MapFeatureShapeModeSchema>;

export const MapFeatureLabelModeSchema = lazySchema(() =>
  z.enum(["all", "selected-only", "none", "adaptive"]),
);
export type MapFeatureLabelMode = Infer<typeof MapFeatureLabelModeSchema>;

export const MapFeatureMarkerModeSchema = lazySchema(() =>
  z.enum(["all", "selected-prominent", "selected-only", "sparse"]),
);
export type MapFeatureMarkerMode = Infer<typeof MapFeatureMarkerModeSchema>;

export const MapSurfacePresetSchema = lazySchema(() =>
  record({
    /** The terrain that a screen starts in. */
    terrainDefault: MapTerrainModeSchema.type,
    terrainControlEnabled: flag(),
    romanRoutesAvailable: flag(),
    romanRoutesDefault: flag(),
    focusStrategy: MapFocusStrategySchema.type,
    previewBehavior: MapPreviewBehaviorSchema.type,
    richPointPreviewMode: MapRichPointPreviewModeSchema.type,
    pointLabelMode: MapPointLabelModeSchema.type,
    contextLabelDensity: MapContextLabelDensitySchema.type,
    featureShapeMode: MapFeatureShapeModeSchema.type,
    featureLabelMode: MapFeatureLabelModeSchema.type,
    featureMarkerMode: MapFeatureMarkerModeSchema.type,
  }),
);
export type MapSurfacePreset = Infer<typeof MapSurfacePresetSchema>;
