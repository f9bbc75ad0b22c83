import type { BibleChapterResponse, BibleVerse } from "../../contracts/scripture-chapter";
import {
  type PackedWords,
  type TranslatedWord,
  unpackRuns,
  unpackWords,
} from "../../core/builders/packed-words";

/** A chapter as the core pack stores it. */
export interface StoredChapter {
  readonly book_osis: string;
  readonly chapter: number;
  readonly payload_json: string;
  /** Texts by verse number. */
  readonly texts_json: string;
}

/** `words` are missing from libraries of earlier releases, which have them in a table. */
interface ChapterWords extends Omit<BibleChapterResponse, "verses"> {
  readonly verses: readonly (BibleVerse & { readonly words?: readonly TranslatedWord[] })[];
}

/** The text of the verses is stored only once, where the search finds it. */
export const STORED_CHAPTERS = `
  SELECT book_osis, chapter, payload_json, (
    SELECT json_group_object(verse, text) FROM verse_search_docs
    WHERE verse_id >= 'bsb:' || chapters.book_osis || '.' || chapters.chapter || '.'
      AND verse_id < 'bsb:' || chapters.book_osis || '.' || chapters.chapter || '/'
  ) AS texts_json
  FROM chapter_payloads AS chapters`;

export function parseStoredChapter(stored: StoredChapter): BibleChapterResponse {
  return parse(stored, (packed, text) => ({ runs: unpackRuns(packed, text) }));
}

/** With all words that translate one of the original. */
export function parseStoredWords(stored: StoredChapter): ChapterWords {
  return parse(stored, unpackWords);
}

function parse<Unpacked>(
  { payload_json, texts_json }: StoredChapter,
  unpack: (packed: PackedWords, text: string) => Unpacked,
) {
  const chapter = JSON.parse(payload_json);
  const texts = JSON.parse(texts_json);
  for (const verse of chapter.verses) {
    if (typeof verse.runs !== "string") continue;
    Object.assign(verse, unpack(verse, texts[verse.verse]));
    delete verse.others;
  }
  return chapter;
}
