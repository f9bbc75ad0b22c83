import { bookNameToOsis } from "../books";
import { MACEDONIAN_CALL } from "./macedonian-call";
import type { TraceBundle } from "./trace-overlay";

/** Journeys that can be shown without the map pack. One of the pack with the same id goes first. */
const BUNDLES: readonly TraceBundle[] = [MACEDONIAN_CALL];

export function getAuthoredTraceBundleById(traceId: string): TraceBundle | null {
  return BUNDLES.find(({ trace }) => trace.id === traceId) ?? null;
}

/** The book by its name or its OSIS id. */
export function getAuthoredTraceBundleForChapter(
  book: string,
  chapter: number,
): TraceBundle | null {
  const bookOsis = bookNameToOsis(book);
  return (
    BUNDLES.find(({ chapterAnchors }) =>
      chapterAnchors.some((anchor) => anchor.bookOsis === bookOsis && anchor.chapter === chapter),
    ) ?? null
  );
}
