import { AUTHORED_DEFINITIONS, AUTHORED_SUMMARIES } from "../../authored/summaries";
import type { Entity } from "./entities";
import type { Subject } from "./subjects";

/** Keys of texts of ours that no page shows, since their subject was joined with another or left out. */
export function findUnusedTexts(subjects: readonly Subject[]): string[] {
  const shown = new Set(
    subjects.map(({ record, entity }) => (entity === null ? record.id : keyOf(entity))),
  );
  return [...AUTHORED_SUMMARIES.keys(), ...AUTHORED_DEFINITIONS.keys()].filter(
    (key) => !shown.has(key),
  );
}

function keyOf({ source }: Entity): string {
  if (source.kind === "event") return source.row.title;
  return source.kind === "group" ? source.row.name : source.row.key;
}
