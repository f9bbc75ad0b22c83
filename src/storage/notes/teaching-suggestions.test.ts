import { expect, it } from "vitest";
import { suggestTeachingDetails, type TeachingDetailUse } from "./teaching-suggestions";

const use = (noteId: string, value: string, usedAt: number): TeachingDetailUse => ({
  noteId,
  field: "speaker",
  value,
  usedAt,
});
const uses = [
  use("1", "Hannah Ruthers", 9),
  use("2", "ruth  green", 8),
  use("3", "Ruth Green", 5),
  use("4", "Ruth Abel", 5),
  use("5", "Naomi", 4),
];
const valuesFor = (options: Parameters<typeof suggestTeachingDetails>[1]) =>
  suggestTeachingDetails(uses, options).map(({ value, count }) => `${value} ${count}`);

it("groups spellings and puts values that start with the query first", () => {
  expect(valuesFor({ query: " RU" })).toEqual(["ruth  green 2", "Ruth Abel 1", "Hannah Ruthers 1"]);
  expect(valuesFor({ query: "ruth", excludeNoteId: "2" })).toEqual([
    "Ruth Abel 1",
    "Ruth Green 1",
    "Hannah Ruthers 1",
  ]);
  expect(valuesFor({ query: "Naomi." }), "as dictation writes it").toEqual(["Naomi 1"]);
  expect(valuesFor({ limit: 1 })).toEqual(["Hannah Ruthers 1"]);
});
