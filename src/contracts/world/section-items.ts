import * as z from "zod/mini";
import { count, nonEmptyList, nonEmptyText, optional, positiveWhole, record } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { WorldEntityRefSchema } from "./entity-ref";
import { WorldPassageLinkSchema } from "./links";

export const WorldPathStopSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    subtitle: optional(nonEmptyText()),
    order: optional(positiveWhole()),
    entity: optional(WorldEntityRefSchema.type),
    passageLink: optional(WorldPassageLinkSchema.type),
  }),
);
export type WorldPathStop = Infer<typeof WorldPathStopSchema>;

export const WorldPresenceItemSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    subtitle: optional(nonEmptyText()),
    meta: optional(nonEmptyText()),
    passageLink: optional(WorldPassageLinkSchema.type),
  }),
);
export type WorldPresenceItem = Infer<typeof WorldPresenceItemSchema>;

export const WorldPresenceGroupSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    label: nonEmptyText(),
    summary: optional(nonEmptyText()),
    count: optional(count()),
    items: nonEmptyList(WorldPresenceItemSchema.type),
  }),
);
export type WorldPresenceGroup = Infer<typeof WorldPresenceGroupSchema>;

export const WorldTimelineItemSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    title: nonEmptyText(),
    dateLabel: optional(nonEmptyText()),
    summary: optional(nonEmptyText()),
  }),
);
export type WorldTimelineItem = Infer<typeof WorldTimelineItemSchema>;

export const WorldGeographicContextKindSchema = lazySchema(() => z.enum(["area", "region"]));
export type WorldGeographicContextKind = Infer<typeof WorldGeographicContextKindSchema>;

export const WorldGeographicContextSourceSchema = lazySchema(() =>
  z.enum(["derived", "linked", "editorial"]),
);
export type WorldGeographicContextSource = Infer<typeof WorldGeographicContextSourceSchema>;

export const WorldGeographicContextItemSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    kind: WorldGeographicContextKindSchema.type,
    label: nonEmptyText(),
    value: nonEmptyText(),
    entity: optional(WorldEntityRefSchema.type),
    summary: optional(nonEmptyText()),
    source: WorldGeographicContextSourceSchema.type,
  }),
);
export type WorldGeographicContextItem = Infer<typeof WorldGeographicContextItemSchema>;
