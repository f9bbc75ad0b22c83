import { expect, test } from "vitest";
import { WorldEntityConnectionRowSchema } from "./connections";
import { WorldEntityRefSchema } from "./entity-ref";
import { WorldDetailSectionSchema } from "./sections";

const place = { category: "place", id: "p", title: "Bethel", summary: null, counts: {} };
const row = { entity: place, presentation: "association", source: "mapped" };

test.each([
  [WorldEntityRefSchema, { ...place, primaryMapForm: "path" }, []],
  [
    WorldEntityRefSchema,
    { ...place, primaryMapForm: "path", availableMapForms: ["location"] },
    ["primaryMapForm must be included in availableMapForms"],
  ],
  [WorldEntityConnectionRowSchema, row, []],
  [
    WorldEntityConnectionRowSchema,
    { ...row, relationKey: "born_here" },
    ["relationKey can only be used on assertion rows"],
  ],
  [
    WorldEntityConnectionRowSchema,
    { ...row, presentation: "assertion", relationKey: "born_here" },
    ["relationLabel is required for assertion rows"],
  ],
  [
    WorldDetailSectionSchema,
    { kind: "passages", title: "Passages", items: [] },
    ["expected at least 1"],
  ],
])("world record %#", (schema, value, messages) => {
  const result = schema.safeParse(value);
  expect(result.success ? [] : result.error.issues.map(({ message }) => message)).toEqual(messages);
});
