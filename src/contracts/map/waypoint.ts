import * as z from "zod/mini";
import {
  count,
  list,
  nonEmptyList,
  nonEmptyText,
  optional,
  positiveWhole,
  record,
  text,
} from "../fields";
import { type Infer, lazySchema, once } from "../schema";
import { MapCoordinateSchema } from "./coordinates";
import { MapPassageRefSchema } from "./passages";

export const MapTraceSegmentConfidenceSchema = lazySchema(() =>
  z.enum(["attested", "likely", "inferred"]),
);
export type MapTraceSegmentConfidence = Infer<typeof MapTraceSegmentConfidenceSchema>;

const waypointFields = once(() => ({
  id: text(),
  traceId: text(),
  order: positiveWhole(),
  name: text(),
  nameGreek: optional(text()),
  coordinate: MapCoordinateSchema.type,
  verseRefs: nonEmptyList(MapPassageRefSchema.type),
  placeId: optional(text()),
  openBiblePlaceId: optional(text()),
  acaiPlaceId: optional(text()),
  confidence: MapTraceSegmentConfidenceSchema.type,
  triggerVerse: optional(MapPassageRefSchema.type),
}));

export const MapWaypointSchema = lazySchema(() => record(waypointFields()));
export type MapWaypoint = Infer<typeof MapWaypointSchema>;

export const MapTraceWaypointPersonRefSchema = lazySchema(() =>
  record({ acaiEntityId: nonEmptyText(), badge: optional(nonEmptyText()) }),
);
export type MapTraceWaypointPersonRef = Infer<typeof MapTraceWaypointPersonRefSchema>;

export const MapTraceWaypointEventRefSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    summary: nonEmptyText(),
    passageRef: MapPassageRefSchema.type,
  }),
);
export type MapTraceWaypointEventRef = Infer<typeof MapTraceWaypointEventRefSchema>;

export const MapTraceWaypointPassageLinkSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    label: nonEmptyText(),
    meta: optional(nonEmptyText()),
    passageRef: MapPassageRefSchema.type,
  }),
);
export type MapTraceWaypointPassageLink = Infer<typeof MapTraceWaypointPassageLinkSchema>;

export const MapTracePayloadWaypointSchema = lazySchema(() =>
  record({
    ...waypointFields(),
    verseLabel: nonEmptyText(),
    verseQuote: optional(nonEmptyText()),
    verseCount: optional(count()),
    noteCount: optional(count()),
    nearbyWaypointIds: optional(list(nonEmptyText())),
    people: optional(list(MapTraceWaypointPersonRefSchema.type)),
    events: optional(list(MapTraceWaypointEventRefSchema.type)),
    relatedPassages: optional(list(MapTraceWaypointPassageLinkSchema.type)),
  }),
);
export type MapTracePayloadWaypoint = Infer<typeof MapTracePayloadWaypointSchema>;
