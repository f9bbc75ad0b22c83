import * as z from "zod/mini";
import { nonEmptyText, optional, record } from "../fields";
import { MapPassageRefSchema } from "../map/passages";
import { type Infer, lazySchema } from "../schema";

export const WorldPassageLinkSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    label: nonEmptyText(),
    meta: optional(nonEmptyText()),
    passageRef: optional(MapPassageRefSchema.type),
  }),
);
export type WorldPassageLink = Infer<typeof WorldPassageLinkSchema>;

export const WorldResourceKindSchema = lazySchema(() =>
  z.enum(["article", "dictionary", "note", "external"]),
);
export type WorldResourceKind = Infer<typeof WorldResourceKindSchema>;

export const WorldResourceLinkSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    label: nonEmptyText(),
    meta: optional(nonEmptyText()),
    summary: optional(nonEmptyText()),
    kind: WorldResourceKindSchema.type,
    href: optional(nonEmptyText()),
  }),
);
export type WorldResourceLink = Infer<typeof WorldResourceLinkSchema>;
