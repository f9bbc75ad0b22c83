import type { LexiconEntry } from "../../contracts/study-contexts";
import { type Asking, answerBeside, answerSync, ask } from "../../platform/sqlite/asking";
import type { Database } from "../../platform/sqlite/types";
import { monotonicNow } from "../../platform/system/schedule";
import { getStudyContentSQLiteDatabaseOrNull } from "../../storage/databases/registry";
import { canReadContextTypeSync } from "../read-availability";
import { readAfterStudyLookup } from "../readiness";
import { normalizeBookOsis } from "../scripture/scripture-repository";
import { createPlaceholders } from "../study-query";
import { formatSpan } from "../timing";
import { type ContextualSense, readLexiconContextSenses } from "./contextual-senses";
import {
  getMergedLexiconRefsForChapter,
  type MergedLexiconRef,
  readMergedLexiconRefs,
} from "./lexicon-refs";
import { getLexiconGlossMap, prepareLexiconGlosses } from "./lexicon-translations";
import { getLexiconUsageMap, type LexiconUsage, prepareLexiconUsage } from "./lexicon-usage";

/** A lexicon entry as a word-study card of one verse shows it. */
export interface LexiconContextEntry extends LexiconEntry {
  /** The English words of the verse that render it. */
  readonly surfaceWords: readonly string[];
  /** Renderings of several words. */
  readonly surfacePhrases?: readonly string[];
  /** Its most frequent rendering in the whole Bible. */
  readonly gloss?: string;
  readonly contextualSenses?: readonly ContextualSense[];
  readonly usageStats?: {
    readonly bookLabel: string;
    readonly bookVerseCount: number;
    readonly totalVerseCount: number;
  };
}

export interface LexiconChapterContexts {
  readonly type: "lexicon";
  /** Keyed by the verse number in decimal. */
  readonly byVerse: Readonly<Record<string, readonly LexiconContextEntry[]>>;
}

/** What a card shows beside the entry itself. */
interface WordFacts {
  readonly surfaceWords: readonly string[];
  readonly surfacePhrases: readonly string[];
  readonly bookLabel: string;
  readonly usage: LexiconUsage | undefined;
  readonly gloss: string | undefined;
  readonly contextualSenses: readonly ContextualSense[] | undefined;
}

interface EntryRow {
  readonly lexicon_id: string;
  readonly payload_json: string;
}

export function getLexiconForVerse(
  book: string,
  chapter: number,
  verse: number,
): LexiconContextEntry[] {
  const start = monotonicNow();
  const study = getStudyContentSQLiteDatabaseOrNull();
  if (!study) return [];
  const place = `[contexts-db] lexicon ${book}:${chapter}:${verse}`;
  const refs = getMergedLexiconRefsForChapter(book, chapter).filter((ref) => ref.verse === verse);
  const referred = monotonicNow();
  if (refs.length === 0) {
    const span = formatSpan(start, referred);
    console.log(`${place} | total=${span} | refsQuery=${span} | items=0 | refs=0`);
    return [];
  }
  const ids = distinctIds(refs);
  const rows = answerSync(readEntryRows(study, ids));
  const read = monotonicNow();
  const factsOf = answerSync(readWordFacts(study, { book, chapter, ids, verse }));
  const counted = monotonicNow();
  const entries = parseEntries(rows);
  const items = refs.flatMap((ref) => {
    const entry = entries.get(ref.lexicon_id);
    return entry ? [withLexiconSurface(entry, factsOf(ref))] : [];
  });
  const end = monotonicNow();
  const payload = rows.reduce((size, row) => size + row.payload_json.length, 0);
  console.log(
    `${place} | total=${formatSpan(start, end)} | refsQuery=${formatSpan(start, referred)}` +
      ` | entriesQuery=${formatSpan(referred, read)} | usageQuery=${formatSpan(read, counted)}` +
      ` | parse=${formatSpan(counted, end)} | refs=${refs.length} | uniqueEntries=${rows.length}` +
      ` | items=${items.length} | payload=${payload}B`,
  );
  return items;
}

/** Beside the screen: the first chapters after a start have much to count. */
export async function getLexiconForChapter(
  book: string,
  chapter: number,
): Promise<LexiconChapterContexts> {
  const study = getStudyContentSQLiteDatabaseOrNull();
  if (!study) return { type: "lexicon", byVerse: {} };
  const bookOsis = normalizeBookOsis(book);
  const refs = await readMergedLexiconRefs(study, bookOsis, chapter);
  const ids = distinctIds(refs);
  await Promise.all([prepareLexiconGlosses(ids), prepareLexiconUsage(study, bookOsis, ids)]);
  const entries = parseEntries(await answerBeside(readEntryRows(study, ids)));
  const factsOf = await answerBeside(readWordFacts(study, { book, chapter, ids }));
  const byVerse: Record<string, LexiconContextEntry[]> = {};
  for (const ref of refs) {
    const entry = entries.get(ref.lexicon_id);
    if (!entry) continue;
    const items = byVerse[ref.verse] ?? [];
    items.push(withLexiconSurface(entry, factsOf(ref)));
    byVerse[ref.verse] = items;
  }
  return { type: "lexicon", byVerse };
}

export function withLexiconSurface(entry: LexiconEntry, facts: WordFacts): LexiconContextEntry {
  const { surfaceWords, surfacePhrases, bookLabel, usage, gloss, contextualSenses } = facts;
  return {
    ...entry,
    surfaceWords,
    ...(surfacePhrases.length > 0 && { surfacePhrases }),
    ...(gloss && { gloss }),
    ...(contextualSenses && { contextualSenses }),
    ...(usage && {
      usageStats: {
        bookLabel,
        bookVerseCount: usage.book_verse_count,
        totalVerseCount: usage.total_verse_count,
      },
    }),
  };
}

export function getLexiconEntryById(lexiconId: string): Promise<LexiconEntry | null> {
  return readAfterStudyLookup(() =>
    canReadContextTypeSync("lexicon") ? getLexiconById(lexiconId) : null,
  );
}

export function getLexiconById(lexiconId: string): LexiconEntry | null {
  const study = getStudyContentSQLiteDatabaseOrNull();
  const [row] = study ? answerSync(readEntryRows(study, [lexiconId])) : [];
  return row?.payload_json ? JSON.parse(row.payload_json) : null;
}

function readEntryRows(study: Database, ids: readonly string[]): Asking<EntryRow[]> {
  return ask<EntryRow>(
    study,
    `SELECT lexicon_id, payload_json FROM lexicon_entries
     WHERE lexicon_id IN (${createPlaceholders(ids.length)})`,
    ids,
  );
}

function parseEntries(rows: readonly EntryRow[]): Map<string, LexiconEntry> {
  return new Map(rows.map((row) => [row.lexicon_id, JSON.parse(row.payload_json)]));
}

function* readWordFacts(
  study: Database,
  {
    book,
    chapter,
    ids,
    verse,
  }: { book: string; chapter: number; ids: readonly string[]; verse?: number },
): Asking<(ref: MergedLexiconRef) => WordFacts> {
  const bookOsis = normalizeBookOsis(book);
  const usage = getLexiconUsageMap(study, bookOsis, ids);
  const glosses = getLexiconGlossMap(ids);
  const senses = yield* readLexiconContextSenses(study, bookOsis, chapter, ids, verse);
  return (ref) => ({
    surfaceWords: ref.surfaceWords,
    surfacePhrases: ref.surfacePhrases,
    bookLabel: book,
    usage: usage.get(ref.lexicon_id),
    gloss: glosses.get(ref.lexicon_id),
    contextualSenses: senses.get(`${ref.verse}:${ref.lexicon_id}`),
  });
}

function distinctIds(refs: readonly MergedLexiconRef[]): string[] {
  return [...new Set(refs.map((ref) => ref.lexicon_id))];
}
