import type { BuildInput } from "../../pipeline/types";
import { curlQuotes } from "../../texts/spelling";
import { MISSING_PEOPLE } from "./missing";
import { NOT_PEOPLE, OTHER_SEX, PERSON_CORRECTIONS } from "./person-corrections";
import { PRINTED_NAMES } from "./printed-names";
import { readSourceTable, type SourceRow, sortVerses } from "./source-table";

export interface Person {
  /** Key by which the tables of the source name a person: "aaron_1". */
  readonly key: string;
  /** Where the source lists the person. */
  readonly line: number;
  readonly title: string;
  /** The source's own title, of which the id is made. */
  readonly sourceTitle: string;
  /** Other names, the source's own spelling first. */
  readonly names: readonly string[];
  readonly family: "person" | "deity";
  readonly gender: "male" | "female";
  /** Negative before Christ; by the traditional chronology. */
  readonly birthYear: number | null;
  readonly deathYear: number | null;
  /** Keys of places. */
  readonly birthPlace: string | null;
  readonly deathPlace: string | null;
  /** Names of groups. */
  readonly groups: readonly string[];
  /** Keys of the dictionary's articles, the chief one first. */
  readonly articles: readonly string[];
  /** OSIS verses, as the source lists them. */
  readonly verses: readonly string[];
  /** Verses that speak of another one of the name. */
  readonly notIn: readonly string[];
  readonly father: string | null;
  readonly mother: string | null;
  readonly partners: readonly string[];
  readonly children: readonly string[];
  readonly siblings: readonly string[];
}

export function readPeople(input: BuildInput): Person[] {
  const rows = readSourceTable(input, "theographic/People.csv", MISSING_PEOPLE);
  return rows.flatMap((row): Person | [] => {
    const key = row.text("personLookup");
    if (NOT_PEOPLE.has(key)) return [];
    const correction = PERSON_CORRECTIONS.get(key) ?? {};
    const sourceTitle = curlQuotes(row.text("displayTitle")).replace(
      /\((?:Son|Daughter|Mother|Husband|King) of/u,
      (words) => words.toLowerCase(),
    );
    const { notIn = [], notCalled = [], notRelated = [] } = correction;
    const relatives = (keys: readonly string[], added: readonly string[] = []) =>
      [...keys, ...added].filter((other) => !notRelated.includes(other));
    return {
      key,
      line: row.line,
      title: correction.title ?? sourceTitle,
      sourceTitle,
      names: [
        row.text("name"),
        PRINTED_NAMES.get(key) ?? "",
        ...(correction.names ?? []),
        ...row.list("alsoCalled"),
      ].filter((name) => name !== "" && !notCalled.includes(name)),
      family: correction.family ?? "person",
      gender: (row.text("gender") === "Female") === OTHER_SEX.has(key) ? "male" : "female",
      birthYear: row.number("birthYear"),
      deathYear: correction.deathYear ?? row.number("deathYear"),
      birthPlace: (correction.birthPlace ?? row.text("birthPlace")) || null,
      deathPlace: (correction.deathPlace ?? row.text("deathPlace")) || null,
      groups: row.list("memberOf").filter((group) => group !== GENEALOGY || isInGenealogy(row)),
      articles: correction.articles ?? [unquote(row.text("eastons"))].filter(Boolean),
      verses: sortVerses(input.bible, [
        ...new Set([...row.verses("verses"), ...(correction.alsoIn ?? [])]),
      ]).filter((osis) => !notIn.includes(osis)),
      notIn,
      father: (correction.father ?? row.text("father")) || null,
      mother: (correction.mother ?? row.text("mother")) || null,
      partners: relatives(row.list("partners"), correction.partners),
      children: relatives(row.list("children"), correction.children),
      siblings: relatives([
        ...row.list("siblings"),
        ...row.list("halfSiblingsSameMother"),
        ...row.list("halfSiblingsSameFather"),
      ]),
    };
  });
}

/** The source adds the relatives of those whom Matthew and Luke name. */
export const GENEALOGY = "Genealogy of Jesus";

function isInGenealogy(row: SourceRow): boolean {
  return row.list("verses").some((osis) => /^(?:Matt\.1|Luke\.3)\./u.test(osis));
}

/** Article names with a comma are quoted once more than the table itself quotes them. */
export function unquote(text: string): string {
  return text.replace(/^"(.*)"$/u, "$1");
}
