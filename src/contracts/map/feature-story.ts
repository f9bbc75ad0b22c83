import * as z from "zod/mini";
import { list, optional, positiveWhole, record, text } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { MapExplorerPassageLinkSchema } from "./explorer";
import { MapGeographyFeatureKindSchema } from "./geography";
import { MapPassageRefSchema } from "./passages";

export const MapFeatureAssociationConfidenceSchema = lazySchema(() =>
  z.enum(["direct", "likely", "editorial"]),
);
export type MapFeatureAssociationConfidence = Infer<typeof MapFeatureAssociationConfidenceSchema>;

export const MapFeatureStoryFigureSchema = lazySchema(() =>
  record({
    id: text(),
    title: text(),
    summary: optional(text()),
    role: optional(text()),
    associationConfidence: MapFeatureAssociationConfidenceSchema.type,
  }),
);
export type MapFeatureStoryFigure = Infer<typeof MapFeatureStoryFigureSchema>;

export const MapFeatureStoryEventSchema = lazySchema(() =>
  record({
    id: text(),
    title: text(),
    summary: optional(text()),
    passageRef: MapPassageRefSchema.type,
    associationConfidence: MapFeatureAssociationConfidenceSchema.type,
  }),
);
export type MapFeatureStoryEvent = Infer<typeof MapFeatureStoryEventSchema>;

/** What one chapter tells about one feature. */
export const MapFeatureStoryPayloadSchema = lazySchema(() =>
  record({
    regionKey: text(),
    bookOsis: text(),
    chapter: positiveWhole(),
    featureId: text(),
    title: text(),
    kind: MapGeographyFeatureKindSchema.type,
    summary: optional(text()),
    figures: optional(list(MapFeatureStoryFigureSchema.type)),
    events: optional(list(MapFeatureStoryEventSchema.type)),
    passages: optional(list(MapExplorerPassageLinkSchema.type)),
    traceIds: optional(list(text())),
    provenance: optional(list(text())),
  }),
);
export type MapFeatureStoryPayload = Infer<typeof MapFeatureStoryPayloadSchema>;
