import * as z from "zod/mini";
import {
  choiceBy,
  count,
  list,
  nonEmptyList,
  nonEmptyText,
  optional,
  record,
  text,
} from "../fields";
import { type Infer, lazySchema } from "../schema";
import { WorldEntityCategorySchema, WorldEntityRefSchema } from "./entity-ref";

export const WorldBrowseMapFilterValueSchema = lazySchema(() =>
  z.enum(["all", "location", "path"]),
);
export type WorldBrowseMapFilterValue = Infer<typeof WorldBrowseMapFilterValueSchema>;

export const WorldBrowseCategoryOptionSchema = lazySchema(() =>
  record({
    value: WorldEntityCategorySchema.type,
    label: nonEmptyText(),
    count: optional(count()),
  }),
);
export type WorldBrowseCategoryOption = Infer<typeof WorldBrowseCategoryOptionSchema>;

export const WorldBrowseMapFilterOptionSchema = lazySchema(() =>
  record({ value: WorldBrowseMapFilterValueSchema.type, label: nonEmptyText() }),
);
export type WorldBrowseMapFilterOption = Infer<typeof WorldBrowseMapFilterOptionSchema>;

export const WorldBrowseRowSchema = lazySchema(() =>
  record({
    entity: WorldEntityRefSchema.type,
    overline: optional(nonEmptyText()),
    supportingText: optional(nonEmptyText()),
    actionLabel: optional(nonEmptyText()),
  }),
);
export type WorldBrowseRow = Infer<typeof WorldBrowseRowSchema>;

export const WorldBrowseFeaturedEntityModuleSchema = lazySchema(() =>
  record({
    kind: z.literal("featured-entity"),
    label: nonEmptyText(),
    entity: WorldEntityRefSchema.type,
  }),
);
export type WorldBrowseFeaturedEntityModule = Infer<typeof WorldBrowseFeaturedEntityModuleSchema>;

export const WorldBrowseEntityCollectionModuleSchema = lazySchema(() =>
  record({
    kind: z.literal("entity-collection"),
    label: nonEmptyText(),
    title: optional(nonEmptyText()),
    summary: optional(nonEmptyText()),
    items: nonEmptyList(WorldEntityRefSchema.type),
    actionLabel: optional(nonEmptyText()),
  }),
);
export type WorldBrowseEntityCollectionModule = Infer<
  typeof WorldBrowseEntityCollectionModuleSchema
>;

export const WorldBrowseModuleSchema = lazySchema(() =>
  choiceBy("kind", [
    WorldBrowseFeaturedEntityModuleSchema.type,
    WorldBrowseEntityCollectionModuleSchema.type,
  ]),
);
export type WorldBrowseModule = Infer<typeof WorldBrowseModuleSchema>;

export const WorldBrowseStreamSchema = lazySchema(() =>
  record({
    title: nonEmptyText(),
    total: optional(count()),
    items: list(WorldBrowseRowSchema.type),
    emptyTitle: optional(nonEmptyText()),
    emptyBody: optional(nonEmptyText()),
  }),
);
export type WorldBrowseStream = Infer<typeof WorldBrowseStreamSchema>;

export const WorldBrowsePresentationSchema = lazySchema(() =>
  record({
    title: nonEmptyText(),
    searchPlaceholder: nonEmptyText(),
    searchQuery: optional(text()),
    controls: record({
      categories: nonEmptyList(WorldBrowseCategoryOptionSchema.type),
      activeCategory: WorldEntityCategorySchema.type,
      mapFilters: nonEmptyList(WorldBrowseMapFilterOptionSchema.type),
      activeMapFilter: WorldBrowseMapFilterValueSchema.type,
    }),
    modules: optional(list(WorldBrowseModuleSchema.type)),
    stream: WorldBrowseStreamSchema.type,
  }),
);
export type WorldBrowsePresentation = Infer<typeof WorldBrowsePresentationSchema>;
