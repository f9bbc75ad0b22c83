import { ACTS_AND_LETTERS } from "./chapters/acts-and-letters";
import { CHRONICLES_TO_ESTHER } from "./chapters/chronicles-to-esther";
import { CONQUEST_AND_JUDGES } from "./chapters/conquest-and-judges";
import { GOSPELS } from "./chapters/gospels";
import { JOB } from "./chapters/job";
import { KINGS } from "./chapters/kings";
import { LAW } from "./chapters/law";
import { MAJOR_PROPHETS } from "./chapters/major-prophets";
import { MINOR_PROPHETS } from "./chapters/minor-prophets";
import { PSALMS } from "./chapters/psalms";
import type { ChapterTexts } from "./chapters/types";
import { WISDOM } from "./chapters/wisdom";

const CHAPTER_TEXTS: ChapterTexts = {
  ...LAW,
  ...CONQUEST_AND_JUDGES,
  ...KINGS,
  ...CHRONICLES_TO_ESTHER,
  ...JOB,
  ...PSALMS,
  ...WISDOM,
  ...MAJOR_PROPHETS,
  ...MINOR_PROPHETS,
  ...GOSPELS,
  ...ACTS_AND_LETTERS,
};

/** What happens in a chapter or what it says, in a sentence or two of our own. */
export function findChapterText(book: string, chapter: number): string {
  return CHAPTER_TEXTS[book]?.[chapter] ?? "";
}
