import * as z from "zod/mini";
import { mapOf, optional, record, text } from "./fields";
import { type Infer, lazySchema } from "./schema";

/** The body of every failed reply of the content server. */
export const ApiErrorSchema = lazySchema(() =>
  record({
    error: record({ code: text(), message: text(), details: optional(mapOf(z.unknown())) }),
  }),
);
export type ApiErrorBody = Infer<typeof ApiErrorSchema>;
