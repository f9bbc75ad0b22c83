import type { BuildInput } from "../../pipeline/types";
import { curlQuotes } from "../../texts/spelling";
import { NO_SIBLINGS, NOT_PEOPLE, PERSON_CORRECTIONS } from "./corrections";
import { PRINTED_NAMES } from "./printed-names";
import { readSourceTable } from "./source-table";

export interface Person {
  /** Key by which the tables of the source name a person: "aaron_1". */
  readonly key: string;
  /** Where the source lists the person. */
  readonly line: number;
  readonly title: string;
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
  readonly father: string | null;
  readonly mother: string | null;
  readonly partners: readonly string[];
  readonly children: readonly string[];
  readonly siblings: readonly string[];
}

export function readPeople(input: BuildInput): Person[] {
  return readSourceTable(input, "theographic/People.csv").flatMap((row): Person | [] => {
    const key = row.text("personLookup");
    if (NOT_PEOPLE.has(key)) return [];
    const correction = PERSON_CORRECTIONS.get(key);
    return {
      key,
      line: row.line,
      title: correction?.title ?? curlQuotes(row.text("displayTitle")),
      names: [
        row.text("name"),
        PRINTED_NAMES.get(key) ?? "",
        ...(correction?.names ?? []),
        ...row.list("alsoCalled"),
      ].filter((name) => name !== "" && !correction?.notCalled?.includes(name)),
      family: correction?.family ?? "person",
      gender: row.text("gender") === "Female" ? "female" : "male",
      birthYear: row.number("birthYear"),
      deathYear: correction?.deathYear ?? row.number("deathYear"),
      birthPlace: (correction?.birthPlace ?? row.text("birthPlace")) || null,
      deathPlace: (correction?.deathPlace ?? row.text("deathPlace")) || null,
      groups: row.list("memberOf"),
      articles: correction?.articles ?? [unquote(row.text("eastons"))].filter(Boolean),
      verses: [...row.verses("verses"), ...(correction?.alsoIn ?? [])].filter(
        (osis) => !correction?.notIn?.includes(osis),
      ),
      father: row.text("father") || null,
      mother: row.text("mother") || null,
      partners: [...row.list("partners"), ...(correction?.partners ?? [])],
      children: row.list("children"),
      siblings: [
        ...row.list("siblings"),
        ...row.list("halfSiblingsSameMother"),
        ...row.list("halfSiblingsSameFather"),
      ].filter((sibling) => sibling !== NO_SIBLINGS.get(key)),
    };
  });
}

/** Article names with a comma are quoted once more than the table itself quotes them. */
export function unquote(text: string): string {
  return text.replace(/^"(.*)"$/u, "$1");
}
