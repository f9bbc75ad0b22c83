import * as z from "zod/mini";
import {
  flag,
  list,
  nonEmptyText,
  number,
  optional,
  positiveWhole,
  progress,
  record,
} from "../fields";
import { type Infer, lazySchema, once } from "../schema";

export const MapEventRouteRelationKindSchema = lazySchema(() =>
  z.enum(["segment", "point", "context"]),
);
export type MapEventRouteRelationKind = Infer<typeof MapEventRouteRelationKindSchema>;

/** The part of a route where an event happens. */
export const routeExtentFields = once(() => ({
  traceId: optional(nonEmptyText()),
  startWaypointId: optional(nonEmptyText()),
  endWaypointId: optional(nonEmptyText()),
  focusWaypointId: optional(nonEmptyText()),
  startProgress: optional(progress()),
  endProgress: optional(progress()),
}));

export const MapEventRouteLinkSchema = lazySchema(() =>
  record({
    ...routeExtentFields(),
    eventId: nonEmptyText(),
    bookOsis: nonEmptyText(),
    chapter: positiveWhole(),
    routeSource: nonEmptyText(),
    routeId: nonEmptyText(),
    relationKind: MapEventRouteRelationKindSchema.type,
    matchedPlaceIds: list(nonEmptyText()),
    score: number(),
    isPrimary: flag(),
  }),
);
export type MapEventRouteLink = Infer<typeof MapEventRouteLinkSchema>;
