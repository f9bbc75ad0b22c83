import type { MapChapterRef } from "../../contracts/map/passages";
import { osisToBookName } from "../books";

const CHAPTERS_OF_ONE_BOOK = 4;
const CHAPTERS_OF_MANY_BOOKS = 3;

/** Each chapter once, in order of first appearance. */
export function distinctChapterRefs(refs: readonly MapChapterRef[]): readonly MapChapterRef[] {
  const byChapter = new Map<string, MapChapterRef>();
  for (const { bookOsis, chapter } of refs) {
    const key = `${bookOsis} ${chapter}`;
    if (!byChapter.has(key)) byChapter.set(key, { bookOsis, chapter });
  }
  return [...byChapter.values()];
}

/** "Genesis 1, 3, 5, 9…" within one book, "Genesis 12 · Exodus 2" across several. */
export function summarizeChapterRefs(refs: readonly MapChapterRef[]): string {
  const distinct = distinctChapterRefs(refs);
  const [first] = distinct;
  if (!first) return "";
  if (distinct.every(({ bookOsis }) => bookOsis === first.bookOsis)) {
    const chapters = distinct.map(({ chapter }) => chapter).sort((a, b) => a - b);
    return `${osisToBookName(first.bookOsis)} ${joinFirst(chapters, CHAPTERS_OF_ONE_BOOK, ", ")}`;
  }
  const labels = distinct.map(({ bookOsis, chapter }) => `${osisToBookName(bookOsis)} ${chapter}`);
  return joinFirst(labels, CHAPTERS_OF_MANY_BOOKS, " · ");
}

function joinFirst(items: readonly (string | number)[], limit: number, separator: string): string {
  return items.slice(0, limit).join(separator) + (items.length > limit ? "…" : "");
}
