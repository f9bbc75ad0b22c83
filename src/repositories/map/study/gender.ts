import type { WorldEntityRef } from "../../../contracts/world/entity-ref";
import { normalizeWorldLookup } from "../../../core/map/world-lookup";
import { studyReads } from "../map-reads";

type Gender = NonNullable<WorldEntityRef["gender"]>;

interface GenderRow {
  readonly name: string | null;
  readonly gender: Gender;
}

const GENDERS = `SELECT json_extract(payload_json, '$.name') AS name,
    lower(json_extract(payload_json, '$.gender')) AS gender
  FROM dictionary_entries
  WHERE entry_type = 'person' AND json_extract(payload_json, '$.gender') IN ('Male', 'Female')`;
const A_WOMAN =
  /\b(?:daughter|wife|widow|mother|sister|queen|princess|prophetess|midwife|maid|maidservant|concubine)\b/;

const genderOfId = studyReads.keepPerKey(
  (id, study) => study.firstSync<GenderRow>(`${GENDERS} AND source_id = ?`, [id])?.gender ?? null,
  null,
);

const getPersonGenderByNameSync = studyReads.keep<ReadonlyMap<string, Gender>>(
  (study) =>
    new Map(
      study
        .allSync<GenderRow>(GENDERS)
        .flatMap(({ name, gender }) => (name ? [[normalizeWorldLookup(name), gender]] : [])),
    ),
  new Map(),
);

/** By the id first: Noah is also the name of a daughter of Zelophehad. */
export function withPersonGender(ref: WorldEntityRef): WorldEntityRef {
  if (ref.category !== "person" || ref.gender) return ref;
  const gender = genderOfId(ref.id) ?? resolvePersonGender(ref.title);
  return gender ? { ...ref, gender } : ref;
}

function resolvePersonGender(title: string): Gender | null {
  const name = normalizeWorldLookup(title);
  const genders = getPersonGenderByNameSync();
  const [firstWord = ""] = name.split(" ");
  return genders.get(name) ?? (A_WOMAN.test(name) ? "female" : genders.get(firstWord)) ?? null;
}
