import type { BibleVerseRun } from "../../contracts/scripture-chapter";

/** One lexicon-linked word of a verse, in reading order. */
export interface LexiconOccurrenceSeed {
  readonly occurrenceId: string;
  readonly occurrenceIndex: number;
  readonly lexiconId: string;
  readonly surfaceWord: string;
}

const LINKED_SPAN = /<span\b[^>]*\sdata-key="([^"]+)"[^>]*>(.*?)<\/span>/gi;

export function buildOccurrenceId(lexiconId: string, occurrenceIndex: number): string {
  return `${lexiconId}#${occurrenceIndex}`;
}

export function extractLexiconOccurrenceSeedsFromRuns(
  runs: readonly BibleVerseRun[] | null | undefined,
): LexiconOccurrenceSeed[] {
  return (runs ?? [])
    .flatMap((run) => (run.kind === "lexicon" && run.key ? [run] : []))
    .map((run, index) => createSeed(run.key, run.text, index));
}

export function extractLexiconOccurrenceSeedsFromHtml(html: string): LexiconOccurrenceSeed[] {
  return [...html.matchAll(LINKED_SPAN)]
    .map(([, key = "", content = ""]) => ({
      key: key.trim(),
      word: content.replace(/<[^>]*>/g, "").trim(),
    }))
    .filter(({ key, word }) => key && word)
    .map(({ key, word }, index) => createSeed(key, word, index));
}

function createSeed(lexiconId: string, surfaceWord: string, index: number): LexiconOccurrenceSeed {
  return {
    occurrenceId: buildOccurrenceId(lexiconId, index),
    occurrenceIndex: index,
    lexiconId,
    surfaceWord,
  };
}
