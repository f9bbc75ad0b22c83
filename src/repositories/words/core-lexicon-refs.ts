import type { BibleChapterResponse } from "../../contracts/scripture-chapter";
import { resolveLexiconOccurrenceHead } from "../../core/lexicon/head-words";
import { groupLexiconRunsByWord, type LexiconRunWord } from "../../core/lexicon/run-words";
import { type Asking, answerSync, ask } from "../../platform/sqlite/asking";
import { getReadyCoreDatabase } from "../pack-reads";
import { normalizeBookOsis } from "../scripture/scripture-repository";
import { getChapterVerseIdRange, verseNumberFromVerseId } from "../verse-ids";

/** A lexicon entry that the words of a verse render, as the core pack links them. */
export interface CoreLexiconRef {
  readonly verse: number;
  readonly lexiconId: string;
  /** Position among the verse's entries, from 0. */
  readonly orderIndex: number;
  readonly surfaceWords: readonly string[];
  readonly surfacePhrases: readonly string[];
}

interface CoreLexiconOccurrence {
  readonly lexiconId: string;
  readonly surface: string;
}

type Renderings = Map<string, { readonly words: string[]; readonly phrases: string[] }>;

export function getCoreChapterLexiconRefs(book: string, chapter: number): CoreLexiconRef[] {
  return answerSync(readCoreChapterLexiconRefs(book, chapter));
}

export function* readCoreChapterLexiconRefs(
  book: string,
  chapter: number,
): Asking<CoreLexiconRef[]> {
  const core = getReadyCoreDatabase();
  if (!core) return [];
  const bookOsis = normalizeBookOsis(book);
  const [row] = yield* ask<{ payload_json: string }>(
    core,
    "SELECT payload_json FROM chapter_payloads WHERE book_osis = ? AND chapter = ? LIMIT 1",
    [bookOsis, chapter],
  );
  if (!row?.payload_json) return [];
  const { verses }: BibleChapterResponse = JSON.parse(row.payload_json);
  const occurrencesByVerse = yield* readCoreChapterLexiconOccurrences(bookOsis, chapter);
  return verses.flatMap(({ verse, runs = [] }) => {
    const words = groupLexiconRunsByWord(runs);
    const occurrences = occurrencesByVerse.get(verse) ?? words.map(toHeadWord);
    return [...collectRenderings(occurrences, words)].map(([lexiconId, found], orderIndex) => ({
      verse,
      lexiconId,
      orderIndex,
      surfaceWords: found.words,
      surfacePhrases: found.phrases,
    }));
  });
}

/** By verse, in reading order. Empty when the pack does not say. */
export function getCoreChapterLexiconOccurrences(
  ...place: Parameters<typeof readCoreChapterLexiconOccurrences>
): Map<number, CoreLexiconOccurrence[]> {
  return answerSync(readCoreChapterLexiconOccurrences(...place));
}

function* readCoreChapterLexiconOccurrences(
  bookOsis: string,
  chapter: number,
): Asking<Map<number, CoreLexiconOccurrence[]>> {
  const byVerse = new Map<number, CoreLexiconOccurrence[]>();
  const core = getReadyCoreDatabase();
  if (!core) return byVerse;
  try {
    const { first, end } = getChapterVerseIdRange(bookOsis, chapter);
    const rows = yield* ask<{ verse_id: string; lexicon_id: string; surface: string }>(
      core,
      `SELECT verse_id, lexicon_id, surface FROM verse_lemma_occurrences
       WHERE verse_id >= ? AND verse_id < ? ORDER BY verse_id, occurrence_index`,
      [first, end],
    );
    for (const { verse_id: verseId, lexicon_id: lexiconId, surface } of rows) {
      if (!surface.trim() || !lexiconId) continue;
      const verse = verseNumberFromVerseId(verseId);
      const occurrences = byVerse.get(verse) ?? [];
      occurrences.push({ lexiconId, surface: surface.trim() });
      byVerse.set(verse, occurrences);
    }
  } catch {
    // The words of the chapter itself serve instead.
  }
  return byVerse;
}

function toHeadWord({ lexiconId, tokens }: LexiconRunWord): CoreLexiconOccurrence {
  return { lexiconId, surface: resolveLexiconOccurrenceHead(lexiconId, tokens) };
}

function collectRenderings(
  occurrences: readonly CoreLexiconOccurrence[],
  words: readonly LexiconRunWord[],
): Renderings {
  const renderings: Renderings = new Map();
  for (const { lexiconId, surface } of occurrences) {
    const found = renderings.get(lexiconId) ?? { words: [], phrases: [] };
    pushNew(found.words, surface.trim());
    if (found.words.length > 0) renderings.set(lexiconId, found);
  }
  for (const { lexiconId, tokens } of words) {
    const found = renderings.get(lexiconId);
    if (found && tokens.length > 1) pushNew(found.phrases, tokens.join(" "));
  }
  return renderings;
}

function pushNew(texts: string[], text: string): void {
  if (text && !texts.includes(text)) texts.push(text);
}
