import { BIBLE_BOOKS, isValidBook } from "./books";

/** Abbreviations by book; the last five name a numbered book without its digit. */
const ALIAS_TABLE: readonly (readonly [book: string, aliases: string])[] = [
  ["Genesis", "gen"],
  ["Exodus", "ex exod"],
  ["Leviticus", "lev"],
  ["Numbers", "num"],
  ["Deuteronomy", "deut"],
  ["Joshua", "josh"],
  ["Judges", "judg"],
  ["Psalms", "ps psa psalm"],
  ["Proverbs", "prov"],
  ["Ecclesiastes", "eccl"],
  ["Song of Solomon", "song sos"],
  ["Isaiah", "isa"],
  ["Jeremiah", "jer"],
  ["Lamentations", "lam"],
  ["Ezekiel", "ezek"],
  ["Daniel", "dan"],
  ["Hosea", "hos"],
  ["Obadiah", "ob obad"],
  ["Micah", "mic"],
  ["Nahum", "nah"],
  ["Habakkuk", "hab"],
  ["Zephaniah", "zeph"],
  ["Haggai", "hag"],
  ["Zechariah", "zech"],
  ["Malachi", "mal"],
  ["Matthew", "mat matt"],
  ["Mark", "mk"],
  ["Luke", "lk luk"],
  ["John", "jn joh"],
  ["Acts", "ac"],
  ["Romans", "rom"],
  ["Galatians", "gal"],
  ["Ephesians", "eph"],
  ["Philippians", "phil php"],
  ["Colossians", "col"],
  ["Titus", "tit"],
  ["Philemon", "phm phlm"],
  ["Hebrews", "heb"],
  ["James", "jas jam"],
  ["Jude", "jude"],
  ["Revelation", "rev"],
  ["Corinthians", "cor"],
  ["Thessalonians", "thes thess"],
  ["Timothy", "tim"],
  ["Peter", "pet"],
];

export const BOOK_ALIASES: ReadonlyMap<string, string> = new Map(
  ALIAS_TABLE.flatMap(([book, aliases]) => aliases.split(" ").map((alias) => [alias, book])),
);

// Prepared once: the matcher runs several times for every key typed.
const SEARCHABLE_BOOKS = BIBLE_BOOKS.map((book) => {
  const lowerCased = book.toLowerCase();
  return {
    book,
    squashed: lowerCased.replace(/\s+/g, ""),
    digit: /^\d /.test(book) ? book.charAt(0) : null,
    afterDigit: lowerCased.slice(2),
  };
});

/** The canonical name that a typed text means ("jn", "1 cor", "Gen"), or null. */
export function getBookMatch(text: string): string | null {
  const typed = text.trim();
  if (typed.length < 2) return null;

  const [, digit, stem] = /^(\d)\s*(.+)$/s.exec(typed) ?? [];
  if (digit !== undefined && stem !== undefined) {
    const numbered = matchNumberedBook(digit, stem.toLowerCase());
    if (numbered !== null) return numbered;
  }

  const squashed = typed.toLowerCase().replace(/\s+/g, "");
  const alias = BOOK_ALIASES.get(squashed);
  if (alias !== undefined && isValidBook(alias)) return alias;
  return SEARCHABLE_BOOKS.find((entry) => entry.squashed.startsWith(squashed))?.book ?? null;
}

function matchNumberedBook(digit: string, stem: string): string | null {
  const aliased = `${digit} ${BOOK_ALIASES.get(stem) ?? stem}`;
  if (isValidBook(aliased)) return aliased;
  const match = SEARCHABLE_BOOKS.find(
    (entry) => entry.digit === digit && entry.afterDigit.startsWith(stem),
  );
  return match?.book ?? null;
}
