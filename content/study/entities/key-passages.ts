import type { ThemeFeaturedPassage } from "../../../src/contracts/theme";
import { toFeaturedPassage } from "../../authored/references";
import type { Bible } from "../../pipeline/types";

/** Verses that may lie between two mentions of one story. */
const MAX_GAP = 4;
const MAX_PASSAGES = 6;
const MAX_TELLINGS = 3;

interface Stretch {
  readonly book: string;
  readonly chapter: number;
  readonly first: number;
  lastChapter: number;
  last: number;
  mentions: number;
}

/** Where a subject is spoken of most closely, in the order of the Bible. */
export function findKeyPassages(bible: Bible, verses: readonly string[]): ThemeFeaturedPassage[] {
  return toPassages(bible, keepLongest(listStretches(bible, verses), MAX_PASSAGES));
}

/** Where a story is told, each telling as one passage however many chapters it fills. */
export function findTellings(bible: Bible, verses: readonly string[]): ThemeFeaturedPassage[] {
  const tellings: Stretch[] = [];
  for (const stretch of listStretches(bible, verses)) {
    const open = tellings.at(-1);
    const goesOn =
      open?.book === stretch.book &&
      open.lastChapter + 1 === stretch.chapter &&
      stretch.first === 1 &&
      !bible.verses.has(`${open.book}.${open.lastChapter}.${open.last + 1}`);
    if (!goesOn) {
      tellings.push({ ...stretch });
      continue;
    }
    open.lastChapter = stretch.lastChapter;
    open.last = stretch.last;
    open.mentions += stretch.mentions;
  }
  return toPassages(bible, keepLongest(tellings, MAX_TELLINGS));
}

function listStretches(bible: Bible, verses: readonly string[]): Stretch[] {
  const nums = numberBooks(bible);
  const places = verses
    .map((osis) => {
      const [book = "", chapter, verse] = osis.split(".");
      return { book, num: nums.get(book) ?? 0, chapter: Number(chapter), verse: Number(verse) };
    })
    .sort((a, b) => a.num - b.num || a.chapter - b.chapter || a.verse - b.verse);

  const stretches: Stretch[] = [];
  for (const { book, chapter, verse } of places) {
    const open = stretches.at(-1);
    if (open?.book === book && open.chapter === chapter && verse - open.last <= MAX_GAP) {
      open.last = verse;
      open.mentions += 1;
    } else {
      stretches.push({
        book,
        chapter,
        first: verse,
        lastChapter: chapter,
        last: verse,
        mentions: 1,
      });
    }
  }
  return stretches;
}

function keepLongest(stretches: readonly Stretch[], limit: number): Stretch[] {
  const chosen = new Set(stretches.toSorted((a, b) => b.mentions - a.mentions).slice(0, limit));
  return stretches.filter((stretch) => chosen.has(stretch));
}

function toPassages(bible: Bible, stretches: readonly Stretch[]): ThemeFeaturedPassage[] {
  const nums = numberBooks(bible);
  return stretches.map(({ book, chapter, first, lastChapter, last }) =>
    toFeaturedPassage({
      bookOsis: book,
      bookNum: nums.get(book) ?? 0,
      chapterStart: chapter,
      verseStart: first,
      chapterEnd: lastChapter,
      verseEnd: last,
    }),
  );
}

function numberBooks(bible: Bible): ReadonlyMap<string, number> {
  return new Map(bible.books.map((book) => [book.osis, book.num]));
}
