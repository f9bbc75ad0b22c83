import type { BibleChapterResponse, BibleVerse } from "../../contracts/scripture-chapter";
import { createServiceSlot } from "../../platform/service";
import type { PassageVerseLine } from "../passage-text";

export interface CoreChapter extends Pick<BibleChapterResponse, "book" | "chapter"> {
  readonly verses: readonly Pick<BibleVerse, "verse" | "textHtml" | "runs">[];
}

interface CorePassage {
  readonly reference: string;
  readonly text: string;
  readonly verses: readonly PassageVerseLine[];
}

/** The BSB text of the installed library; both wait until it is ready. */
interface CoreScripture {
  getScriptureChapter(book: string, chapter: number): Promise<CoreChapter>;
  getScripturePassage(reference: string): Promise<CorePassage | null>;
}

// The databases stand above this folder, so the app hands their two reads down at start.
export const coreScripture = createServiceSlot<CoreScripture>("core scripture");
