import type {
  ChapterStudyEntity,
  ChapterStudyOutlineItem,
  ChapterStudyPayload,
  ChapterStudySection,
} from "../../src/contracts/chapter-study";
import { AUTHORED_BOOKS } from "../authored/books";
import type { AuthoredBook } from "../authored/books/types";
import type {
  Bible,
  BibleBook,
  BibleChapter,
  ChapterFigure,
  EntityContent,
  TableRow,
  TableRows,
} from "../pipeline/types";
import { chapterKey } from "../tables/rows";
import { buildChapterNotes, type ChapterNote, chapterNoteRows } from "./chapter-notes";

const MAX_FIGURES = 12;

/** A study of every chapter, and the text's own notes to it. */
export function buildChapterStudyTables(
  bible: Bible,
  entities: EntityContent,
): readonly TableRows[] {
  const notes = buildChapterNotes(bible);
  return [
    {
      pack: "core",
      table: "chapter_study_payloads",
      sourceIds: [bible.sourceId, "theographic", "selvandrine"],
      rows: chapterStudyRows(bible, entities, notes),
    },
    {
      pack: "study",
      table: "resource_entries",
      sourceIds: [bible.sourceId],
      rows: chapterNoteRows(bible, notes),
    },
  ];
}

interface ChapterPlace {
  readonly book: BibleBook;
  readonly chapter: BibleChapter;
  readonly title: string;
  /** The part of our outline that the chapter belongs to. */
  readonly part: { readonly title: string; readonly text: string } | null;
}

/** A study of every chapter from the text's own headings, our outline and the people named. */
export function* chapterStudyRows(
  bible: Bible,
  { figuresByChapter }: EntityContent,
  notes: ReadonlyMap<string, ChapterNote>,
): Generator<TableRow> {
  const texts = new Map(AUTHORED_BOOKS.map((text) => [text.book, text]));
  const places = bible.books.flatMap((book) =>
    book.chapters.map((chapter) => ({
      book,
      chapter,
      title: topHeadings(chapter)[0]?.title ?? `${book.name} ${chapter.chapter}`,
      part: findPart(texts.get(book.osis), chapter.chapter),
    })),
  );
  for (const [index, place] of places.entries()) {
    const { book, chapter, title } = place;
    const key = `${book.osis}.${chapter.chapter}`;
    const figures = figuresByChapter.get(key) ?? [];
    const note = notes.get(key);
    const study: ChapterStudyPayload = {
      bookOsis: book.osis,
      chapter: chapter.chapter,
      title,
      summary: summarize(place),
      narrativeArc: describeArc(places[index - 1], place, places[index + 1]),
      outline: buildOutline(chapter),
      sections: buildSections(place, note),
      keyFigures: figures.slice(0, MAX_FIGURES).map(toEntity),
      places: figures.filter((figure) => figure.entityType === "place").map(toEntity),
      ...(note && { supportingNotes: [toSupportingNote(bible, key, note)] }),
      sourceAttribution: [{ source: bible.name }, { source: "Selvandrine" }],
    };
    yield {
      ...chapterKey(book, chapter.chapter),
      payload_json: JSON.stringify(study),
    };
  }
}

function findPart(text: AuthoredBook | undefined, chapter: number): ChapterPlace["part"] {
  if (!text) return null;
  const [, title, words] = text.outline.find(([range]) => holdsChapter(range, chapter)) ?? [];
  // A book of one chapter is divided by verses, so the chapter is the book.
  return title && words ? { title, text: words } : { title: text.line, text: text.summary };
}

function holdsChapter(range: string, chapter: number): boolean {
  const [start = 0, end = start] = range.split("-").map((part) => Number.parseInt(part, 10));
  return !range.includes(":") && chapter >= start && chapter <= end;
}

/** What the chapter tells, and the part of the book that it belongs to. */
function summarize({ book, chapter, part }: ChapterPlace): string {
  const headings = topHeadings(chapter).map((heading) => heading.title);
  const told = headings.length > 0 ? `${headings.join("; ")}.` : "";
  if (!part) return told;
  if (book.chapters.length === 1) return part.text;
  return `${told} This is part of “${part.title}”. ${part.text}`.trim();
}

function describeArc(
  before: ChapterPlace | undefined,
  now: ChapterPlace,
  next: ChapterPlace | undefined,
): string {
  const sameBook = (place: ChapterPlace | undefined) =>
    place?.book === now.book ? place.title : null;
  const steps = [
    ["Before", sameBook(before)],
    ["Now", now.title],
    ["Next", sameBook(next)],
  ];
  return steps.flatMap(([label, title]) => (title ? [`${label}: ${title}.`] : [])).join(" ");
}

interface PlacedHeading {
  readonly verse: number;
  readonly title: string;
  readonly level: number;
}

function listHeadings({ verses }: BibleChapter): PlacedHeading[] {
  return verses.flatMap(({ verse, headings }) =>
    headings.map(({ text, level }) => ({ verse, title: text, level })),
  );
}

/** The headings of the chapter's highest level. */
function topHeadings(chapter: BibleChapter): PlacedHeading[] {
  const headings = listHeadings(chapter);
  const top = Math.min(...headings.map((heading) => heading.level));
  return headings.filter((heading) => heading.level === top);
}

function buildOutline(chapter: BibleChapter): ChapterStudyOutlineItem[] {
  const tops = topHeadings(chapter);
  const lower = listHeadings(chapter).filter(
    (heading) => !tops.some((top) => isSame(top, heading)),
  );
  return tops.map(({ verse, title }, index) => {
    const endVerse = endOf(chapter, tops, index);
    const beats = lower
      .filter((heading) => heading.verse >= verse && heading.verse <= endVerse)
      .map((heading) => ({
        startVerse: heading.verse,
        title: heading.title,
        level: heading.level,
        source: "usfm" as const,
      }));
    return {
      startVerse: verse,
      endVerse,
      title,
      source: "usfm",
      ...(beats.length > 0 && { beats }),
    };
  });
}

function isSame(a: PlacedHeading, b: PlacedHeading): boolean {
  return a.verse === b.verse && a.title === b.title;
}

/** Where the text has no headings, the whole chapter is one section under our own. */
function buildSections(
  { chapter, title: chapterTitle, part }: ChapterPlace,
  note: ChapterNote | undefined,
): ChapterStudySection[] {
  const headings = topHeadings(chapter);
  const whole = { verse: 1, title: part?.title ?? chapterTitle, level: 1 };
  const tops = headings.length > 0 ? headings : [whole];
  return tops.map(({ verse, title }, index) => {
    const endVerse = endOf(chapter, tops, index);
    const hasNotes = note && note.verseStart <= endVerse && note.verseEnd >= verse;
    return { startVerse: verse, endVerse, title, ...(hasNotes && { supportingNoteCount: 1 }) };
  });
}

/** A part ends before the next heading, and two headings at one verse share it. */
function endOf(
  { verses }: BibleChapter,
  headings: readonly PlacedHeading[],
  index: number,
): number {
  const start = headings[index]?.verse ?? 1;
  const next = headings[index + 1]?.verse;
  return next === undefined ? (verses.at(-1)?.verse ?? start) : Math.max(start, next - 1);
}

function toEntity(figure: ChapterFigure): ChapterStudyEntity {
  const { entityType, entityId, label, mentionCount, latitude, longitude } = figure;
  return {
    entityType,
    entityId,
    acaiEntityId: entityId,
    label,
    mentionCount,
    ...(latitude !== undefined && { latitude }),
    ...(longitude !== undefined && { longitude }),
  };
}

function toSupportingNote(bible: Bible, chapter: string, note: ChapterNote) {
  return {
    articleId: note.id,
    title: note.title,
    resourceCode: bible.name,
    osisStart: `${chapter}.${note.verseStart}`,
    osisEnd: `${chapter}.${note.verseEnd}`,
    verseStart: note.verseStart,
    verseEnd: note.verseEnd,
    previewText: note.preview,
  };
}
