import * as z from "zod/mini";
import { nonEmptyText, optional, record } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { WorldEntityRefSchema } from "./entity-ref";
import { WorldPassageLinkSchema } from "./links";

export const WorldEntityRelationKeySchema = lazySchema(() =>
  z.enum(["born_here", "died_here", "from_here"]),
);
export type WorldEntityRelationKey = Infer<typeof WorldEntityRelationKeySchema>;

export const WorldEntityConnectionPresentationSchema = lazySchema(() =>
  z.enum(["assertion", "association"]),
);
export type WorldEntityConnectionPresentation = Infer<
  typeof WorldEntityConnectionPresentationSchema
>;

export const WorldEntityConnectionSourceSchema = lazySchema(() =>
  z.enum(["structured", "mapped", "editorial"]),
);
export type WorldEntityConnectionSource = Infer<typeof WorldEntityConnectionSourceSchema>;

export const WorldEntityConnectionRowSchema = lazySchema(() =>
  record({
    entity: WorldEntityRefSchema.type,
    presentation: WorldEntityConnectionPresentationSchema.type,
    source: WorldEntityConnectionSourceSchema.type,
    relationKey: optional(WorldEntityRelationKeySchema.type),
    relationLabel: optional(nonEmptyText()),
    passageLink: optional(WorldPassageLinkSchema.type),
    meta: optional(nonEmptyText()),
    summary: optional(nonEmptyText()),
  }).check(
    z.refine((row) => row.presentation !== "assertion" || row.relationLabel !== undefined, {
      path: ["relationLabel"],
      error: "relationLabel is required for assertion rows",
    }),
    z.refine((row) => row.presentation === "assertion" || row.relationKey === undefined, {
      path: ["relationKey"],
      error: "relationKey can only be used on assertion rows",
    }),
  ),
);
export type WorldEntityConnectionRow = Infer<typeof WorldEntityConnectionRowSchema>;

export const WorldEntityRelationRowSchema = lazySchema(() =>
  record({
    entity: WorldEntityRefSchema.type,
    relationLabel: nonEmptyText(),
    passageLink: optional(WorldPassageLinkSchema.type),
    summary: optional(nonEmptyText()),
  }),
);
export type WorldEntityRelationRow = Infer<typeof WorldEntityRelationRowSchema>;
