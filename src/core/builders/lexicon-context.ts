import type { LexiconContextResponse, LexiconEntry } from "../../contracts/study-contexts";
import { filledFields } from "../fields";
import { type ByVerse, toVerseRecord } from "./by-verse";
import { cleanLookupTerm } from "./dictionary-text";
import type {
  EastonEntryRow,
  SourceLexiconRow,
  SourceOccurrenceRow,
  SourceVerseRow,
} from "./source-rows";

interface LexiconContextInput {
  readonly verses: readonly SourceVerseRow[];
  readonly occurrences: readonly SourceOccurrenceRow[];
  readonly lexiconEntries: readonly SourceLexiconRow[];
  readonly eastonEntries?: readonly EastonEntryRow[];
}

export interface LexiconContextData {
  /** The entry's lemma is the English word of the verse. */
  readonly lexiconByVerse: ByVerse<LexiconEntry[]>;
  /** The entry's lemma is the lexicon's own. */
  readonly lexiconById: Record<string, LexiconEntry>;
}

export function buildLexiconContextPayload(input: LexiconContextInput): LexiconContextResponse {
  const { lexiconByVerse, lexiconById } = buildLexiconContextData(input);
  return { type: "lexicon", byVerse: lexiconByVerse, byId: lexiconById };
}

export function buildLexiconContextData(input: LexiconContextInput): LexiconContextData {
  const verses = new Map(input.verses.map((row) => [row.id, row.verse]));
  const lexicon = new Map(input.lexiconEntries.map((row) => [row.id, row]));
  const eastons = new Map((input.eastonEntries ?? []).map((row) => [row.id, row]));
  const byVerse = new Map<number, Map<string, LexiconEntry>>();
  const byId = new Map<string, LexiconEntry>();

  for (const { verseId, strongsId, englishWord } of input.occurrences) {
    const row = lexicon.get(strongsId);
    const verse = verses.get(verseId);
    if (!row || verse === undefined) continue;
    const easton = eastons.get(cleanLookupTerm(englishWord));
    const entries = byVerse.get(verse) ?? new Map<string, LexiconEntry>();
    byVerse.set(verse, entries);
    if (!entries.has(row.id)) entries.set(row.id, buildLexiconEntry(row, englishWord, easton));
    if (!byId.has(row.id)) byId.set(row.id, buildLexiconEntry(row, undefined, easton));
  }

  return {
    lexiconByVerse: toVerseRecord(
      [...byVerse].map(([verse, entries]) => [verse, [...entries.values()]] as const),
    ),
    lexiconById: Object.fromEntries(byId),
  };
}

export function buildLexiconEntry(
  row: SourceLexiconRow,
  shownLemma?: string,
  easton?: EastonEntryRow,
): LexiconEntry {
  return {
    id: row.id,
    lemma: shownLemma || row.lemma || row.id,
    ...filledFields({
      shortDefinition: row.shortDefinition,
      partOfSpeech: row.partOfSpeech,
      semanticDomains: row.semanticDomains?.domains,
    }),
    strongs: {
      number: row.id,
      original: row.lemma ?? "",
      translit: row.transliteration ?? "",
      pronunciation: row.pronunciation ?? "",
      definition: row.definitionText,
      ...filledFields({ definitionHtml: row.definitionHtml }),
    },
    ...filledFields({
      etymology: row.derivation,
      related: row.relatedStrongs?.map((id) => ({ id, lemma: id, role: "Related" })),
      relatedHtml: row.relatedStrongsHtml,
    }),
    ...(easton && {
      eastonId: easton.id,
      easton: { title: easton.termLabel, definition: easton.dictText ?? "" },
    }),
  };
}
