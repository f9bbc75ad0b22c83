import type { ReadingAnchor } from "../references/reading-anchor";
import { truncateText } from "../text";
import type { ScriptureCommandResult } from "./scripture-command";
import { formatTypedPlace, type TypedPlace } from "./typed-place";

export type ScriptureAction = Omit<ScriptureCommandResult, "score" | "query">;

export function openPlace(place: TypedPlace): ScriptureAction {
  const { book, chapter, ranges } = place;
  const [first, another] = ranges;
  const reference = formatTypedPlace(place);
  return {
    id: `open:${reference}`,
    kind: "open_passage",
    title: `Open ${reference}`,
    book,
    chapter,
    ...(first && { verse: first.start }),
    ...(first && first.end !== first.start && { endVerse: first.end }),
    ...(another && { ranges }),
    reference,
  };
}

export function browseBook(book: string): ScriptureAction {
  return { id: `browse-book:${book}`, kind: "browse_book", title: `Browse ${book}`, book };
}

export function browseLibrary(book: string, chapter: number): ScriptureAction {
  return {
    id: "browse-library",
    kind: "browse_library",
    title: "Browse books & chapters",
    book,
    chapter,
  };
}

export function openChapterStudy(anchor: ReadingAnchor, target: string): ScriptureAction {
  return {
    id: `chapter-study:${target}`,
    kind: "open_chapter_study",
    title: "Open chapter study",
    anchor,
  };
}

export function openBookOverview(anchor: ReadingAnchor, book: string): ScriptureAction {
  return {
    id: `book-overview:${book}`,
    kind: "open_book_overview",
    title: "Open book overview",
    anchor,
  };
}

export function searchQuery(anchor: ReadingAnchor, query: string): ScriptureAction {
  return {
    id: `search:${query.toLowerCase()}`,
    kind: "search_text",
    title: `Search "${query}"`,
    subtitle: "Search Selvandrine",
    anchor,
  };
}

export function searchSelection(anchor: ReadingAnchor): ScriptureAction {
  return {
    id: `search-selected:${anchor.reference}`,
    kind: "search_text",
    title: "Search selected text",
    subtitle: truncateText(anchor.excerpt ?? "", 72) || anchor.reference,
    anchor,
  };
}

export function addAnnotation(anchor: ReadingAnchor): ScriptureAction {
  const what = anchor.kind === "range" ? "Add annotation" : "Add a thought";
  return capture(anchor, "add_annotation", "annotation", `${what} on ${anchor.reference}`);
}

export function continueNote(anchor: ReadingAnchor): ScriptureAction {
  const title = `Continue into note from ${anchor.reference}`;
  return capture(anchor, "continue_note", "continue-note", title);
}

export function startNote(anchor: ReadingAnchor): ScriptureAction {
  const title = `Start note linked to ${anchor.reference}`;
  const action = capture(anchor, "start_note", "start-note", title);
  return anchor.kind === "chapter"
    ? { ...action, subtitle: "Create a chapter-linked note" }
    : action;
}

export function copyAnchor(anchor: ReadingAnchor): ScriptureAction {
  return capture(anchor, "copy_anchor", "copy", `Copy ${anchor.reference}`);
}

export function shareAnchor(anchor: ReadingAnchor): ScriptureAction {
  return capture(anchor, "share_anchor", "share", `Share ${anchor.reference}`);
}

function capture(
  anchor: ReadingAnchor,
  kind: ScriptureAction["kind"],
  idPrefix: string,
  title: string,
): ScriptureAction {
  const { reference } = anchor;
  const excerpt = truncateText(anchor.excerpt ?? "", 88);
  return {
    id: `${idPrefix}:${reference}`,
    kind,
    title,
    ...(excerpt && { subtitle: excerpt }),
    anchor,
    reference,
  };
}
