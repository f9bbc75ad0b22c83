import type { CrossReference, DictionaryEntry } from "../../contracts/study-contexts";
import { isStudyContentDatabaseReady } from "../../storage/packs/activation";
import { isCoreContentDatabaseReady } from "../../storage/packs/core/install";
import { readAfterStudyLookup } from "../readiness";
import { fetchChapterFile } from "../scripture/chapter-files";
import type { VerseThemeMatch } from "../themes/verse-themes";
import type { LexiconContextEntry } from "../words/lexicon-contexts";

/** Everything that the study pack has for the panel of one verse. */
export interface VerseStudies {
  readonly lexicon: readonly LexiconContextEntry[];
  readonly crossRef: readonly CrossReference[];
  readonly dictionary: readonly DictionaryEntry[];
  readonly themes: readonly VerseThemeMatch[];
}

/** Some numbers are missing from a chapter: the Berean Bible leaves out Matthew 17:21. */
type ByVerse<Value> = readonly (readonly [verse: number, value: Value])[];

type SharedItem = LexiconContextEntry | DictionaryEntry | VerseThemeMatch;

/** The place of an item's record, and what is true of it only in this verse. */
type StoredItem = readonly [place: number, own: object];

/** The studies of a chapter as a file: words, entries and themes once, however many verses have them. */
interface ChapterStudies {
  readonly book: string;
  readonly chapter: number;
  readonly records: readonly object[];
  readonly verses: ByVerse<{
    readonly lexicon: readonly StoredItem[];
    readonly crossRef: readonly CrossReference[];
    readonly dictionary: readonly StoredItem[];
    readonly themes: readonly StoredItem[];
  }>;
}

/**
 * The studies of each verse of a chapter, for people who open one while the study pack is on its way. Null if
 * there is a pack after all.
 */
export async function fetchChapterStudiesAhead(
  book: string,
  chapter: number,
): Promise<ByVerse<VerseStudies> | null> {
  // On a first visit there is nothing to look for, and the databases may not even be open.
  const mayHavePack = isCoreContentDatabaseReady();
  if (mayHavePack && (await readAfterStudyLookup(isStudyContentDatabaseReady))) return null;
  const { records, verses } = await fetchChapterFile<ChapterStudies>(book, chapter, "studies");
  const restore = <Item extends SharedItem>([place, own]: StoredItem) =>
    ({ ...records[place], ...own }) as Item;
  return verses.map(([verse, { lexicon, crossRef, dictionary, themes }]) => [
    verse,
    {
      lexicon: lexicon.map(restore<LexiconContextEntry>),
      crossRef,
      dictionary: dictionary.map(restore<DictionaryEntry>),
      themes: themes.map(restore<VerseThemeMatch>),
    },
  ]);
}

export function toChapterStudies(
  book: string,
  chapter: number,
  verses: ByVerse<VerseStudies>,
): ChapterStudies {
  const records: object[] = [];
  const stored = new Map<string, number>();
  const store = (key: string, record: object, own: object): StoredItem => {
    const place = stored.get(key) ?? records.push(record) - 1;
    stored.set(key, place);
    return [place, own];
  };
  return {
    book,
    chapter,
    records,
    verses: verses.map(([verse, { lexicon, crossRef, dictionary, themes }]) => [
      verse,
      {
        lexicon: lexicon.map((word) => {
          const { surfaceWords, surfacePhrases, contextualSenses, places, ...record } = word;
          const own = { surfaceWords, surfacePhrases, contextualSenses, places };
          return store(`word ${word.id}`, record, own);
        }),
        crossRef,
        dictionary: dictionary.map(({ readerMentionLabels, ...record }) =>
          store(`entry ${record.id}`, record, { readerMentionLabels }),
        ),
        themes: themes.map(({ sectionPath, ...record }) =>
          store(`theme ${record.entry.id}`, record, { sectionPath }),
        ),
      },
    ]),
  };
}
