import * as z from "zod/mini";
import { choiceBy, flag, list, nonEmptyList, nonEmptyText, optional, record } from "../fields";
import { MapBoundsSchema, MapCoordinateSchema } from "../map/coordinates";
import { MapSurfaceOverlayBundleSchema } from "../map/surface";
import { MapSurfaceKindSchema } from "../map/surface-preset";
import { type Infer, lazySchema } from "../schema";
import { WorldBrowsePresentationSchema } from "./browse";
import { WorldEntityRefSchema, WorldMapFormSchema } from "./entity-ref";
import { WorldDetailSectionSchema } from "./sections";

export const WorldNativeNameSourceSchema = lazySchema(() =>
  z.enum(["lexicon", "entity", "editorial"]),
);
export type WorldNativeNameSource = Infer<typeof WorldNativeNameSourceSchema>;

export const WorldNativeNameSchema = lazySchema(() =>
  record({
    language: nonEmptyText(),
    script: optional(nonEmptyText()),
    text: nonEmptyText(),
    transliteration: optional(nonEmptyText()),
    pronunciation: optional(nonEmptyText()),
    meaning: optional(nonEmptyText()),
    source: optional(WorldNativeNameSourceSchema.type),
    preferred: optional(flag()),
  }),
);
export type WorldNativeName = Infer<typeof WorldNativeNameSchema>;

export const WorldEntityIdentitySchema = lazySchema(() =>
  record({
    overline: optional(nonEmptyText()),
    displayTitle: optional(nonEmptyText()),
    secondaryTitle: optional(nonEmptyText()),
    disambiguator: optional(nonEmptyText()),
    nativeNames: optional(list(WorldNativeNameSchema.type)),
    alternateNames: optional(list(nonEmptyText())),
    sameNamedEntities: optional(list(WorldEntityRefSchema.type)),
    shortDescription: optional(nonEmptyText()),
    editorialDescription: optional(nonEmptyText()),
  }),
);
export type WorldEntityIdentity = Infer<typeof WorldEntityIdentitySchema>;

export const WorldMapFocusSchema = lazySchema(() =>
  choiceBy("kind", [
    record({ kind: z.literal("coordinate"), coordinate: MapCoordinateSchema.type }),
    record({ kind: z.literal("bounds"), bounds: MapBoundsSchema.type }),
    record({
      kind: z.literal("path"),
      bounds: optional(MapBoundsSchema.type),
      traceId: optional(nonEmptyText()),
    }),
  ]),
);
export type WorldMapFocus = Infer<typeof WorldMapFocusSchema>;

export const WorldEntityDetailMapSchema = lazySchema(() =>
  record({
    surfaceKind: MapSurfaceKindSchema.type,
    defaultMapForm: WorldMapFormSchema.type,
    availableMapForms: nonEmptyList(WorldMapFormSchema.type),
    focus: WorldMapFocusSchema.type,
    overlay: MapSurfaceOverlayBundleSchema.type,
  }).check(
    z.refine((map) => map.availableMapForms.includes(map.defaultMapForm), {
      path: ["defaultMapForm"],
      error: "defaultMapForm must be included in availableMapForms",
    }),
  ),
);
export type WorldEntityDetailMap = Infer<typeof WorldEntityDetailMapSchema>;

export const WorldEntityDetailSchema = lazySchema(() =>
  record({
    entity: WorldEntityRefSchema.type,
    identity: WorldEntityIdentitySchema.type,
    map: WorldEntityDetailMapSchema.type,
    sections: list(WorldDetailSectionSchema.type),
  }),
);
export type WorldEntityDetail = Infer<typeof WorldEntityDetailSchema>;

/** What the Atlas pane shows. */
export const WorldPaneStateSchema = lazySchema(() =>
  choiceBy("state", [
    record({ state: z.literal("browse"), browse: WorldBrowsePresentationSchema.type }),
    record({ state: z.literal("detail"), detail: WorldEntityDetailSchema.type }),
  ]),
);
export type WorldPaneState = Infer<typeof WorldPaneStateSchema>;
