import { firstParam, type RouteParams } from "../../../platform/router/address";
import { getBibleChapterHref } from "../../../storage/links/app-links";
import type { TextSelection } from "../../model/text/selection";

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

export function getInitialPlace(params: RouteParams): InitialPlace | null {
  if (firstParam(params, "openAt") === "end") return "end";
  const start = wholeParam(params, "selectionStart");
  const end = wholeParam(params, "selectionEnd");
  return start === null || end === null ? null : { start, end };
}

/** The chapter from which the note was opened. */
export function getReturnHref(params: RouteParams): string | null {
  const book = firstParam(params, "returnBook");
  const chapter = wholeParam(params, "returnChapter");
  if (!book || chapter === null) return null;
  const verse = wholeParam(params, "returnVerse");
  return getBibleChapterHref(book, chapter, verse, wholeParam(params, "returnEndVerse"));
}

/** The same note beside the journal's list. */
export function getDeskHref(noteId: string, params: RouteParams): string {
  const query = new URLSearchParams({ selected: noteId });
  for (const name of CARRIED_TO_DESK) {
    const value = firstParam(params, name);
    if (value) query.set(name, value);
  }
  return `/notes?${query}`;
}

function wholeParam(params: RouteParams, name: string): number | null {
  const value = Number.parseInt(firstParam(params, name) ?? "", 10);
  return Number.isNaN(value) ? null : value;
}
