import { groupBy } from "../../../core/group";
import type { VerseSourceWord } from "../../../repositories/words/verse-source-words";

export interface WordByWordVerse {
  readonly verseId: string;
  readonly verse: number;
  /** As the reader shows it. */
  readonly text: string;
}

interface VerseSection {
  readonly verse: WordByWordVerse;
  readonly words: readonly VerseSourceWord[];
}

/** In the order of `verses`, without those that have no words. */
export function buildVerseSections(
  verses: readonly WordByWordVerse[],
  sourceWords: readonly VerseSourceWord[],
): VerseSection[] {
  const byVerse = groupBy(sourceWords, (word) => word.verseId);
  return verses.flatMap((verse) => {
    const words = byVerse.get(verse.verseId)?.sort((a, b) => a.sourcePosition - b.sourcePosition);
    return words ? [{ verse, words }] : [];
  });
}
