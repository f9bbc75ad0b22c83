import { type Asking, answerSync, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { createPlaceholders } from "../study-query";
import { getChapterVerseIdRange, verseNumberFromVerseId } from "../verse-ids";

/** A sense of an entry that the words of one verse carry. */
export interface ContextualSense {
  readonly senseId: string;
  readonly label: string;
  readonly description: string | null;
}

interface SenseRow {
  readonly verse_id: string;
  readonly lexicon_id: string;
  readonly sense_id: string | null;
  readonly label: string | null;
  readonly display_label: string | null;
  readonly definition: string | null;
}

/** Keyed by "verse:lexiconId", for one verse or the whole chapter. Empty in packs without senses. */
export function getLexiconContextSenseMap(
  ...place: Parameters<typeof readLexiconContextSenses>
): Map<string, ContextualSense[]> {
  return answerSync(readLexiconContextSenses(...place));
}

export function* readLexiconContextSenses(
  study: Database,
  bookOsis: string,
  chapter: number,
  lexiconIds: readonly string[],
  verse?: number,
): Asking<Map<string, ContextualSense[]>> {
  const senses = new Map<string, ContextualSense[]>();
  if (lexiconIds.length === 0) return senses;
  const { first, end } = getChapterVerseIdRange(bookOsis, chapter);
  const [condition, verseIds] =
    verse === undefined
      ? ["words.verse_id >= ? AND words.verse_id < ?", [first, end]]
      : ["words.verse_id = ?", [`${first}${verse}`]];
  let rows: SenseRow[];
  try {
    rows = yield* ask<SenseRow>(
      study,
      `SELECT words.verse_id, words.lexicon_id, forms.sense_id,
         senses.label, senses.display_label, senses.definition
       FROM verse_word_alignments AS words
       JOIN word_forms AS forms ON forms.word_form_id = words.word_form_id
       JOIN lexicon_senses AS senses
         ON senses.lexicon_id = words.lexicon_id AND senses.sense_id = forms.sense_id
       WHERE words.lexicon_id IN (${createPlaceholders(lexiconIds.length)}) AND ${condition}
       ORDER BY words.verse_id, words.lexicon_id, words.occurrence_index`,
      [...lexiconIds, ...verseIds],
    );
  } catch {
    return senses;
  }
  for (const row of rows) {
    const { verse_id: verseId, lexicon_id: lexiconId, sense_id: senseId } = row;
    const label = (row.display_label || row.label || "").trim();
    if (!senseId || !label || !lexiconId || !verseId) continue;
    const key = `${verseNumberFromVerseId(verseId)}:${lexiconId}`;
    const list = senses.get(key) ?? [];
    if (list.some((sense) => sense.senseId === senseId)) continue;
    list.push({ senseId, label, description: row.definition?.trim() || null });
    senses.set(key, list);
  }
  return senses;
}
