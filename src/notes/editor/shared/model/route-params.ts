import { getBibleChapterHref } from "../../../../storage/links/app-links";
import type { TextSelection } from "../../../model/text/selection";

/** A route parameter by its name. */
export type ReadParam = (name: string) => string | null;

/** Where a link puts the caret. */
export type InitialPlace = TextSelection | "end";

const CARRIED_TO_DESK = [
  "noteShell",
  "noteEngine",
  "selectionStart",
  "selectionEnd",
  "caretDebug",
  "inputDebug",
  "telemetry",
  "semanticProbe",
  "openAt",
  "returnBook",
  "returnChapter",
  "returnVerse",
  "returnEndVerse",
];

export function getInitialPlace(param: ReadParam): InitialPlace | null {
  if (param("openAt") === "end") return "end";
  const start = wholeParam(param, "selectionStart");
  const end = wholeParam(param, "selectionEnd");
  return start === null || end === null ? null : { start, end };
}

/** The chapter from which the note was opened. */
export function getReturnHref(param: ReadParam): string | null {
  const book = param("returnBook");
  const chapter = wholeParam(param, "returnChapter");
  if (!book || chapter === null) return null;
  const verse = wholeParam(param, "returnVerse");
  return getBibleChapterHref(book, chapter, verse, wholeParam(param, "returnEndVerse"));
}

/** The same note beside the journal's list. */
export function getDeskHref(noteId: string, param: ReadParam): string {
  const query = new URLSearchParams({ selected: noteId });
  for (const name of CARRIED_TO_DESK) {
    const value = param(name);
    if (value) query.set(name, value);
  }
  return `/notes?${query}`;
}

function wholeParam(param: ReadParam, name: string): number | null {
  const value = Number.parseInt(param(name) ?? "", 10);
  return Number.isNaN(value) ? null : value;
}
