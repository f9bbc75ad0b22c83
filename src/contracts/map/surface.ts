import * as z from "zod/mini";
import {
  choiceBy,
  count,
  list,
  nonEmptyList,
  nonEmptyText,
  optional,
  positiveWhole,
  record,
  text,
  whole,
} from "../fields";
import { type Infer, lazySchema, once } from "../schema";
import { MapCoordinateSchema, mapLine } from "./coordinates";
import { routeGeometryFields } from "./route-geometry";

// What any map can draw: points, lines and shapes.

export const MapTraceSegmentModeSchema = lazySchema(() => z.enum(["land", "sea"]));
export type MapTraceSegmentMode = Infer<typeof MapTraceSegmentModeSchema>;

export const MapGeometryConfidenceSchema = lazySchema(() =>
  z.enum(["exact", "approximate", "contextual"]),
);
export type MapGeometryConfidence = Infer<typeof MapGeometryConfidenceSchema>;

export const MapSurfaceOverlayEmphasisSchema = lazySchema(() =>
  z.enum(["primary", "secondary", "muted"]),
);
export type MapSurfaceOverlayEmphasis = Infer<typeof MapSurfaceOverlayEmphasisSchema>;

export const MapSurfaceLineEmphasisSchema = lazySchema(() => z.enum(["primary", "secondary"]));
export type MapSurfaceLineEmphasis = Infer<typeof MapSurfaceLineEmphasisSchema>;

export const MapSurfacePointSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    coordinate: MapCoordinateSchema.type,
    kind: nonEmptyText(),
    renderMode: optional(z.enum(["marker", "area-label"])),
    emphasis: MapSurfaceOverlayEmphasisSchema.type,
    meta: optional(text()),
    placeId: optional(text()),
    geometryConfidence: optional(MapGeometryConfidenceSchema.type),
    labelRank: optional(count()),
    elevationMeters: optional(whole()),
  }),
);
export type MapSurfacePoint = Infer<typeof MapSurfacePointSchema>;

/** How editors classified a line. */
export const MapSurfaceLineSemanticSchema = lazySchema(() =>
  record({
    ...routeGeometryFields(),
    source: optional(nonEmptyText()),
    canonicalAnchorBookOsis: optional(nonEmptyText()),
    canonicalAnchorChapter: optional(positiveWhole()),
    canonicalPlaceIds: optional(list(nonEmptyText())),
    pointCount: optional(count()),
  }),
);
export type MapSurfaceLineSemantic = Infer<typeof MapSurfaceLineSemanticSchema>;

export const MapSurfaceLineSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    coordinates: mapLine(),
    mode: optional(MapTraceSegmentModeSchema.type),
    emphasis: MapSurfaceLineEmphasisSchema.type,
    meta: optional(text()),
    semantic: optional(MapSurfaceLineSemanticSchema.type),
  }),
);
export type MapSurfaceLine = Infer<typeof MapSurfaceLineSchema>;

const shapeFields = once(() => ({
  id: nonEmptyText(),
  title: nonEmptyText(),
  kind: optional(nonEmptyText()),
  renderMode: optional(z.enum(["fill", "soft-area"])),
  emphasis: MapSurfaceOverlayEmphasisSchema.type,
  meta: optional(text()),
}));

export const MapSurfaceShapeSchema = lazySchema(() => {
  const polygon = nonEmptyList(mapLine());
  return choiceBy("geometryType", [
    record({
      ...shapeFields(),
      geometryType: z.literal("LineString"),
      coordinates: mapLine(),
    }),
    record({ ...shapeFields(), geometryType: z.literal("Polygon"), coordinates: polygon }),
    record({
      ...shapeFields(),
      geometryType: z.literal("MultiPolygon"),
      coordinates: nonEmptyList(polygon),
    }),
  ]);
});
export type MapSurfaceShape = Infer<typeof MapSurfaceShapeSchema>;

export const MapSurfaceOverlayBundleSchema = lazySchema(() =>
  record({
    points: list(MapSurfacePointSchema.type),
    lines: list(MapSurfaceLineSchema.type),
    shapes: optional(list(MapSurfaceShapeSchema.type)),
    /** Drawn as background. */
    ambientLines: optional(list(MapSurfaceLineSchema.type)),
  }),
);
export type MapSurfaceOverlayBundle = Infer<typeof MapSurfaceOverlayBundleSchema>;
