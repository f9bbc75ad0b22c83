import * as z from "zod/mini";
import { nonEmptyText, optional, record } from "../fields";
import { type Infer, lazySchema } from "../schema";

export const MapTraceSourceRoleSchema = lazySchema(() =>
  z.enum([
    "base_geometry",
    "semantic_overlay",
    "place_alignment",
    "entity_alignment",
    "passage_alignment",
    "context_enrichment",
  ]),
);
export type MapTraceSourceRole = Infer<typeof MapTraceSourceRoleSchema>;

/** One source behind a route or trace. */
export const MapTraceSourceAttributionSchema = lazySchema(() =>
  record({
    source: nonEmptyText(),
    role: MapTraceSourceRoleSchema.type,
    sourceFile: optional(nonEmptyText()),
    upstreamId: optional(nonEmptyText()),
    note: optional(nonEmptyText()),
  }),
);
export type MapTraceSourceAttribution = Infer<typeof MapTraceSourceAttributionSchema>;
