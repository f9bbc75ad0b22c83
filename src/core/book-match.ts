import { BIBLE_BOOKS, isValidBook } from "./books";

/** Abbreviations by book; the last seven name a numbered book without its digit. */
const ALIAS_TABLE: readonly (readonly [book: string, aliases: string])[] = [
  ["Genesis", "gen gn"],
  ["Exodus", "ex exod"],
  ["Leviticus", "lev lv"],
  ["Numbers", "num nm"],
  ["Deuteronomy", "deut dt"],
  ["Joshua", "josh"],
  ["Judges", "judg jdg"],
  ["Job", "jb"],
  ["Psalms", "ps psa psalm"],
  ["Proverbs", "prov prv"],
  ["Ecclesiastes", "eccl"],
  ["Song of Solomon", "song sos songofsongs"],
  ["Isaiah", "isa"],
  ["Jeremiah", "jer"],
  ["Lamentations", "lam"],
  ["Ezekiel", "ezek ezk"],
  ["Daniel", "dan dn"],
  ["Hosea", "hos"],
  ["Joel", "jl"],
  ["Obadiah", "ob obad"],
  ["Micah", "mic"],
  ["Nahum", "nah"],
  ["Habakkuk", "hab hb"],
  ["Zephaniah", "zeph"],
  ["Haggai", "hag"],
  ["Zechariah", "zech"],
  ["Malachi", "mal"],
  ["Matthew", "mat matt mt"],
  ["Mark", "mk"],
  ["Luke", "lk luk"],
  ["John", "jn joh"],
  ["Acts", "ac"],
  ["Romans", "rom rm"],
  ["Galatians", "gal"],
  ["Ephesians", "eph"],
  ["Philippians", "phil php"],
  ["Colossians", "col"],
  ["Titus", "tit"],
  ["Philemon", "phm phlm"],
  ["Hebrews", "heb"],
  ["James", "jas jam jms"],
  ["Jude", "jude"],
  ["Revelation", "rev rv revelations"],
  ["Samuel", "sm"],
  ["Kings", "kgs"],
  ["Corinthians", "cor"],
  ["Thessalonians", "thes thess"],
  ["Timothy", "tim tm"],
  ["Peter", "pet pt"],
];

export const BOOK_ALIASES: ReadonlyMap<string, string> = new Map(
  ALIAS_TABLE.flatMap(([book, aliases]) => aliases.split(" ").map((alias) => [alias, book])),
);

/** "1st John", "First John" and "I John". */
const ORDINAL = /^(?:(1)st|(2)nd|(3)rd|(first)|(second)|(third)|(i)|(ii)|(iii))\s+(.+)$/is;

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

/** The canonical name that a typed text means ("jn", "1 cor", "Matt."), or null. */
export function getBookMatch(text: string): string | null {
  const typed = text.trim().replace(/\.$/, "");
  if (typed.length < 2) return null;

  const ordinal = matchOrdinal(typed);
  if (ordinal !== null) return ordinal;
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

/** Only before a whole name or a short form: "I the" begins a sentence. */
function matchOrdinal(typed: string): string | null {
  const [, ...groups] = ORDINAL.exec(typed) ?? [];
  const stem = groups.pop()?.toLowerCase();
  if (stem === undefined) return null;
  const digit = (groups.findIndex(Boolean) % 3) + 1;
  const name = BOOK_ALIASES.get(stem) ?? stem.charAt(0).toUpperCase() + stem.slice(1);
  const book = `${digit} ${name}`;
  return isValidBook(book) ? book : null;
}

function matchNumberedBook(digit: string, stem: string): string | null {
  const aliased = `${digit} ${BOOK_ALIASES.get(stem) ?? stem}`;
  if (isValidBook(aliased)) return aliased;
  const match = SEARCHABLE_BOOKS.find(
    (entry) => entry.digit === digit && entry.afterDigit.startsWith(stem),
  );
  return match?.book ?? null;
}
