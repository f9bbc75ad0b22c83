import { OSIS_TO_BOOK } from "../../core/books";

/** A section runs from its first book to the next section. Acts returns to the histories. */
const FIRST_BOOKS: ReadonlyMap<string, string> = new Map([
  ["Gen", "Torah"],
  ["Josh", "History"],
  ["Job", "Poetry"],
  ["Isa", "Prophets"],
  ["Matt", "Gospels"],
  ["Acts", "History"],
  ["Rom", "Pauline letters"],
  ["Heb", "General letters"],
  ["Rev", "Revelation"],
]);

/** By OSIS id. */
export const BOOK_CANON_SECTIONS: ReadonlyMap<string, string> = assignSections();

function assignSections(): Map<string, string> {
  const sections = new Map<string, string>();
  let section = "";
  for (const bookOsis of OSIS_TO_BOOK.keys()) {
    section = FIRST_BOOKS.get(bookOsis) ?? section;
    sections.set(bookOsis, section);
  }
  return sections;
}
