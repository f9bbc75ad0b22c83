import { LAW } from "./chapters/law";
import type { ChapterTexts } from "./chapters/types";

const CHAPTER_TEXTS: ChapterTexts = { ...LAW };

/** What happens in a chapter or what it says, in a sentence or two of our own. */
export function findChapterText(book: string, chapter: number): string | null {
  return CHAPTER_TEXTS[book]?.[chapter] ?? null;
}
