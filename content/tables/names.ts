import type { EntityContent, TableRow } from "../pipeline/types";

/** People and places as each verse names them, by OSIS verse, read from the subjects' own tables. */
export function collectNames(entities: EntityContent): ReadonlyMap<string, ReadonlySet<string>> {
  const rowsOf = (table: string): TableRow[] =>
    entities.tables.filter((rows) => rows.table === table).flatMap(({ rows }) => [...rows]);
  const linked = new Set(
    rowsOf("dictionary_subjects")
      .filter(({ family }) => family === "person" || family === "place")
      .map((row) => row.subject_id),
  );
  const labels = new Map(
    rowsOf("dictionary_subject_mentions").map((row) => [String(row.mention_id), String(row.label)]),
  );
  const names = new Map<string, Set<string>>();
  for (const row of rowsOf("verse_dictionary_subject_refs")) {
    if (!linked.has(row.subject_id ?? null) || !row.mention_ids) continue;
    const osis = `${row.book_osis}.${row.chapter}.${row.verse}`;
    const ofVerse = names.get(osis) ?? new Set<string>();
    names.set(osis, ofVerse);
    for (const id of String(row.mention_ids).split(",")) {
      const label = labels.get(id);
      if (label !== undefined) ofVerse.add(label);
    }
  }
  return names;
}
