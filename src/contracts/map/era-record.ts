import * as z from "zod/mini";
import { optional, record, whole } from "../fields";
import { type Infer, lazySchema } from "../schema";
import { MAP_ERA_BAND_BOUNDARIES } from "./eras";

export const MapEraBandSchema = lazySchema(() =>
  z.enum(MAP_ERA_BAND_BOUNDARIES.map(([band]) => band)),
);

export const MapEraSchema = lazySchema(() =>
  record({
    band: MapEraBandSchema.type,
    fromYear: optional(whole()),
    toYear: optional(whole()),
  }),
);
export type MapEra = Infer<typeof MapEraSchema>;
