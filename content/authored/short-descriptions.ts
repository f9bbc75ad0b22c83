import { joinTables } from "../pipeline/own-tables";
import { NAMED_IN_LETTERS } from "./short-descriptions/letters";
import { PERSON_DESCRIPTIONS } from "./short-descriptions/people";
import { PLACE_DESCRIPTIONS } from "./short-descriptions/places";

/** Who a person or what a place is, if no dictionary says so, by the id of the subject. */
export const SHORT_DESCRIPTIONS = joinTables({
  "content/authored/short-descriptions/letters.ts": withKind("person", NAMED_IN_LETTERS),
  "content/authored/short-descriptions/people.ts": withKind("person", PERSON_DESCRIPTIONS),
  "content/authored/short-descriptions/places.ts": withKind("place", PLACE_DESCRIPTIONS),
});

function withKind(kind: string, table: Readonly<Record<string, string>>) {
  return Object.entries(table).map(([id, text]) => [`${kind}:${id}`, text] as const);
}
