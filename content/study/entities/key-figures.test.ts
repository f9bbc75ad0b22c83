import { expect, test } from "vitest";
import { countFigures } from "./key-figures";
import type { Subject } from "./subjects";
import type { VerseContext } from "./verse-contexts";

function named(family: string, title: string): Subject {
  const record = { id: `${family}:${title}`, family, title, summary: "", resources: [] };
  // Nothing else of a subject is read here.
  return { record } as unknown as Subject;
}

test.each([
  ["Isa", ["Hezekiah"]],
  ["Matt", ["Jesus", "Hezekiah"]],
])("the figures of a chapter of %s are people who are named there", (bookOsis, expected) => {
  const subjects = [named("person", "Hivites"), named("place", "Zion"), named("person", "Jesus")];
  const verseOf = (verse: number, others: readonly Subject[]) => {
    const place = { osis: `${bookOsis}.1.${verse}`, bookOsis, bookNum: 1, chapter: 1, verse };
    return { ...place, entries: [], subjects: [...subjects, ...others] } satisfies VerseContext;
  };
  const figures = countFigures([verseOf(1, []), verseOf(2, [named("person", "Hezekiah")])]);
  expect(figures.get(`${bookOsis}.1`)?.map(({ label }) => label)).toEqual(expected);
});
