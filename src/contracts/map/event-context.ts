import * as z from "zod/mini";
import { flag, list, nonEmptyText, number, optional, positiveWhole, record } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { MapEventRouteRelationKindSchema, routeExtentFields } from "./event-route-link";

export const MapEventContextMapFormSchema = lazySchema(() =>
  z.enum(["location", "segment", "journey", "context"]),
);
export type MapEventContextMapForm = Infer<typeof MapEventContextMapFormSchema>;

export const MapEventContextPlaceRoleSchema = lazySchema(() =>
  z.enum(["origin", "destination", "stop", "scene", "region_context", "allusion_only"]),
);
export type MapEventContextPlaceRole = Infer<typeof MapEventContextPlaceRoleSchema>;

export const MapEventContextRoutingPolicySchema = lazySchema(() =>
  z.enum(["manual_only", "allow_fallback", "suppress"]),
);
export type MapEventContextRoutingPolicy = Infer<typeof MapEventContextRoutingPolicySchema>;

export const MapEventContextPlaceRefSchema = lazySchema(() =>
  record({
    placeId: nonEmptyText(),
    title: optional(nonEmptyText()),
    role: MapEventContextPlaceRoleSchema.type,
    note: optional(nonEmptyText()),
  }),
);
export type MapEventContextPlaceRef = Infer<typeof MapEventContextPlaceRefSchema>;

export const MapEventContextRouteRefSchema = lazySchema(() =>
  record({
    ...routeExtentFields(),
    routeSource: optional(nonEmptyText()),
    routeId: nonEmptyText(),
    relationKind: MapEventRouteRelationKindSchema.type,
    matchedPlaceIds: optional(list(nonEmptyText())),
    score: optional(number()),
    isPrimary: optional(flag()),
    note: optional(nonEmptyText()),
  }),
);
export type MapEventContextRouteRef = Infer<typeof MapEventContextRouteRefSchema>;

/** How an event is shown on the map. */
export const MapEventContextPayloadSchema = lazySchema(() =>
  record({
    eventId: nonEmptyText(),
    title: nonEmptyText(),
    bookOsis: nonEmptyText(),
    chapter: positiveWhole(),
    mapForm: MapEventContextMapFormSchema.type,
    routingPolicy: optional(MapEventContextRoutingPolicySchema.type),
    principalFigureIds: optional(list(nonEmptyText())),
    places: optional(list(MapEventContextPlaceRefSchema.type)),
    routes: optional(list(MapEventContextRouteRefSchema.type)),
    provenance: optional(list(nonEmptyText())),
    notes: optional(list(nonEmptyText())),
  }),
);
export type MapEventContextPayload = Infer<typeof MapEventContextPayloadSchema>;
