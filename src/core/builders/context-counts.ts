import type { DictionaryEntry } from "../../contracts/study-contexts";
import type { ByVerse } from "./by-verse";
import type { SourceVerseRow } from "./source-rows";

export interface VerseContextCounts {
  readonly verseId: string;
  readonly verse: number;
  readonly lexiconCount: number;
  readonly crossRefCount: number;
  readonly dictionaryCount: number;
  readonly commentaryCount: number;
}

interface VerseContextCountsInput {
  readonly verses: readonly SourceVerseRow[];
  readonly lexiconByVerse?: ByVerse<readonly unknown[]>;
  readonly crossRefsByVerse?: ByVerse<readonly unknown[]>;
  readonly dictionaryByVerse?: ByVerse<readonly Pick<DictionaryEntry, "type">[]>;
}

export function buildVerseContextCounts(input: VerseContextCountsInput): VerseContextCounts[] {
  return input.verses.map(({ id, verse }) => {
    const dictionary = input.dictionaryByVerse?.[verse] ?? [];
    const commentaryCount = dictionary.filter((entry) => entry.type === "commentary").length;
    return {
      verseId: id,
      verse,
      lexiconCount: input.lexiconByVerse?.[verse]?.length ?? 0,
      crossRefCount: input.crossRefsByVerse?.[verse]?.length ?? 0,
      dictionaryCount: dictionary.length - commentaryCount,
      commentaryCount,
    };
  });
}
