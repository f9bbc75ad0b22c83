import * as z from "zod/mini";
import { list, nonEmptyList, optional, positiveWhole, record, text } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { MapBoundsSchema } from "./coordinates";

export const MapBasemapGeometryKindSchema = lazySchema(() => z.enum(["line", "polygon"]));
export type MapBasemapGeometryKind = Infer<typeof MapBasemapGeometryKindSchema>;

export const MapBasemapLayerKeySchema = lazySchema(() =>
  z.enum(["shoreline", "inland_water", "open_water", "roads", "labeled_roads"]),
);
export type MapBasemapLayerKey = Infer<typeof MapBasemapLayerKeySchema>;

export const MapBasemapPathGroupSchema = lazySchema(() =>
  record({
    /** Encoded polylines, at the payload's `worldScale`. */
    segments: nonEmptyList(text()),
    id: optional(text()),
    label: optional(text()),
  }),
);
export type MapBasemapPathGroup = Infer<typeof MapBasemapPathGroupSchema>;

export const MapBasemapLayerSchema = lazySchema(() =>
  record({
    key: MapBasemapLayerKeySchema.type,
    geometryKind: MapBasemapGeometryKindSchema.type,
    pathGroups: list(MapBasemapPathGroupSchema.type),
  }),
);
export type MapBasemapLayer = Infer<typeof MapBasemapLayerSchema>;

export const MapBasemapPayloadSchema = lazySchema(() =>
  record({
    regionKey: text(),
    bounds: MapBoundsSchema.type,
    worldScale: positiveWhole(),
    layers: list(MapBasemapLayerSchema.type),
  }),
);
export type MapBasemapPayload = Infer<typeof MapBasemapPayloadSchema>;
