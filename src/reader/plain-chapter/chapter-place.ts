import { getBookMatch } from "../../core/book-match";
import {
  type ChapterLocation,
  isValidBook,
  isValidChapter,
  osisToBookName,
} from "../../core/books";

export interface VerseRange {
  readonly first: number;
  readonly last: number;
}

export interface ChapterPlace extends ChapterLocation {
  /** The verses that a link is about; null when it is about the chapter. */
  readonly verses: VerseRange | null;
}

type ReadParam = (name: "book" | "chapter" | "verse" | "verses") => string | null;

/** Null when there is no such chapter. People write addresses by hand, so "psalm" is good enough. */
export function readChapterPlace(read: ReadParam): ChapterPlace | null {
  const name = osisToBookName(read("book") ?? "");
  const book = isValidBook(name) ? name : getBookMatch(name);
  const chapter = Number(read("chapter"));
  if (book === null || !isValidChapter(book, chapter) || !Number.isInteger(chapter)) return null;
  return { book, chapter, verses: readVerses(read("verses") ?? read("verse")) };
}

/** "105", "3-5" or, the wrong way round, "5-3". */
function readVerses(text: string | null): VerseRange | null {
  const [, start, end] = /^\s*(\d+)(?:\s*-\s*(\d+))?\s*$/.exec(text ?? "") ?? [];
  if (start === undefined) return null;
  const numbers = [Number(start), Number(end ?? start)];
  return { first: Math.min(...numbers), last: Math.max(...numbers) };
}
