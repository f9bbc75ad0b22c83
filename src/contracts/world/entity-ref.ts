import * as z from "zod/mini";
import { list, nonEmptyList, nonEmptyText, number, optional, record } from "../fields";
import { type Infer, lazySchema } from "../schema";

export const WorldEntityCategorySchema = lazySchema(() => z.enum(["place", "person", "event"]));
export type WorldEntityCategory = Infer<typeof WorldEntityCategorySchema>;

export const WorldMapFormSchema = lazySchema(() => z.enum(["location", "path"]));
export type WorldMapForm = Infer<typeof WorldMapFormSchema>;

export const WorldDataTierSchema = lazySchema(() =>
  z.enum(["base", "mapped", "linked", "editorial"]),
);
export type WorldDataTier = Infer<typeof WorldDataTierSchema>;

export const WorldEntityStatSchema = lazySchema(() =>
  record({ label: nonEmptyText(), value: z.union([nonEmptyText(), number()]) }),
);
export type WorldEntityStat = Infer<typeof WorldEntityStatSchema>;

/** A place, person or event, as every record of the Atlas refers to it. */
export const WorldEntityRefSchema = lazySchema(() =>
  record({
    category: WorldEntityCategorySchema.type,
    id: nonEmptyText(),
    /** The entity's study entry, which the Atlas can open. */
    discoverId: optional(nonEmptyText()),
    slug: optional(nonEmptyText()),
    title: nonEmptyText(),
    subtitle: optional(nonEmptyText()),
    summary: optional(nonEmptyText()),
    kindLabel: optional(nonEmptyText()),
    gender: optional(z.enum(["male", "female"])),
    primaryMapForm: optional(WorldMapFormSchema.type),
    availableMapForms: optional(nonEmptyList(WorldMapFormSchema.type)),
    stats: optional(list(WorldEntityStatSchema.type)),
    badges: optional(list(nonEmptyText())),
    dataTier: optional(WorldDataTierSchema.type),
  }).check(
    z.refine(
      ({ primaryMapForm: primary, availableMapForms: available }) =>
        primary === undefined || available === undefined || available.includes(primary),
      {
        path: ["primaryMapForm"],
        error: "primaryMapForm must be included in availableMapForms",
      },
    ),
  ),
);
export type WorldEntityRef = Infer<typeof WorldEntityRefSchema>;
