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
  /** None where the original text has no such verse. */
  readonly words: readonly VerseSourceWord[];
}

/** In the order of `verses`. */
export function buildVerseSections(
  verses: readonly WordByWordVerse[],
  sourceWords: readonly VerseSourceWord[],
): VerseSection[] {
  const byVerse = groupBy(sourceWords, (word) => word.verseId);
  return verses.map((verse) => {
    const words = byVerse.get(verse.verseId) ?? [];
    return { verse, words: words.sort((a, b) => a.sourcePosition - b.sourcePosition) };
  });
}
