import { ACTS_AND_LETTERS } from "./chapters/acts-and-letters";
import { GOSPELS } from "./chapters/gospels";
import { LAW } from "./chapters/law";
import { PSALMS } from "./chapters/psalms";
import type { ChapterTexts } from "./chapters/types";

const CHAPTER_TEXTS: ChapterTexts = { ...LAW, ...PSALMS, ...GOSPELS, ...ACTS_AND_LETTERS };

/** What happens in a chapter or what it says, in a sentence or two of our own. */
export function findChapterText(book: string, chapter: number): string | null {
  return CHAPTER_TEXTS[book]?.[chapter] ?? null;
}
