import type { BookOverviewPayload, BookOverviewSection } from "../../src/contracts/book-overview";
import type { ResourceEntry } from "../../src/contracts/resource";
import type {
  BibleBook,
  BuildInput,
  ChapterFigure,
  EntityContent,
  TableRow,
  TableRows,
} from "../pipeline/types";
import { TRANSLATION_ID } from "../tables/rows";
import type { Theme } from "../themes/theme-index";
import { AUTHORED_BOOKS } from "./books";
import type { AuthoredBook } from "./books/types";
import { linkPassage, paragraph } from "./html";
import { type Passage, resolvePassage } from "./references";

const OUR_TEXTS = "Selvandrine";
const FILE = "content/authored/books.ts";
const WORDS_A_MINUTE = 200;
const MAX_FIGURES = 8;
const MAX_THEMES = 6;

/** A book overview for the core pack and a book introduction for the study pack, for every book. */
export function buildBookTables(
  input: BuildInput,
  entities: EntityContent,
  themes: readonly Theme[],
): readonly TableRows[] {
  const books = AUTHORED_BOOKS.flatMap((text) => {
    const book = input.bible.books.find((candidate) => candidate.osis === text.book);
    return book ? [describeBook(input, entities, themes, book, text)] : [];
  });
  return [
    {
      pack: "core",
      table: "book_overview_payloads",
      sourceIds: ["selvandrine"],
      rows: books.map(overviewRow),
    },
    {
      pack: "study",
      table: "resource_entries",
      sourceIds: ["selvandrine"],
      rows: books.map(introductionRow),
    },
  ];
}

interface BookDescription {
  readonly book: BibleBook;
  readonly text: AuthoredBook;
  readonly sections: readonly BookOverviewSection[];
  readonly figures: readonly ChapterFigure[];
  readonly themes: readonly string[];
}

function describeBook(
  input: BuildInput,
  entities: EntityContent,
  themes: readonly Theme[],
  book: BibleBook,
  text: AuthoredBook,
): BookDescription {
  const sections = text.outline.flatMap(([range, title, words], index) => {
    const passage = resolvePassage(input, {
      file: FILE,
      entry: title,
      passage: `${book.osis} ${range}`,
    });
    return passage ? [describeSection(passage, range, title, words, index)] : [];
  });
  return {
    book,
    text,
    sections,
    figures: listFigures(entities, book),
    themes: listThemes(themes, book),
  };
}

function describeSection(
  passage: Passage,
  range: string,
  title: string,
  words: string,
  index: number,
): BookOverviewSection {
  const isWholeChapters = !range.includes(":");
  const chapters = range.replace("-", "–");
  const label = range.includes("-") ? `Chapters ${chapters}` : `Chapter ${chapters}`;
  const link = isWholeChapters ? linkPassage(passage, label) : linkPassage(passage);
  const wordCount = countWords(words);
  return {
    id: `part-${index + 1}`,
    title,
    html: `${paragraph(words)}<p>${link}</p>`,
    text: words,
    wordCount,
    estimatedReadMinutes: Math.max(1, Math.round(wordCount / WORDS_A_MINUTE)),
  };
}

/** The people whom most verses of the book name. */
function listFigures({ figuresByChapter }: EntityContent, book: BibleBook): ChapterFigure[] {
  const figures = new Map<string, ChapterFigure>();
  for (const { chapter } of book.chapters) {
    for (const figure of figuresByChapter.get(`${book.osis}.${chapter}`) ?? []) {
      if (figure.entityType !== "person") continue;
      const known = figures.get(figure.entityId)?.mentionCount ?? 0;
      figures.set(figure.entityId, { ...figure, mentionCount: known + figure.mentionCount });
    }
  }
  return [...figures.values()]
    .sort((a, b) => b.mentionCount - a.mentionCount)
    .slice(0, MAX_FIGURES);
}

/** The themes with most verses in the book. */
function listThemes(themes: readonly Theme[], book: BibleBook): string[] {
  return themes
    .map(({ text, passages }) => {
      const inBook = passages.filter(({ passage }) => passage.bookOsis === book.osis);
      return { title: text.title, count: inBook.flatMap(({ verses }) => verses).length };
    })
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count)
    .slice(0, MAX_THEMES)
    .map(({ title }) => title);
}

function overviewRow({ book, text, sections, figures, themes }: BookDescription): TableRow {
  const words = [text.summary, text.setting, ...sections.map((section) => section.text)];
  const totalWordCount = countWords(words.join(" "));
  const overview: BookOverviewPayload = {
    bookOsis: book.osis,
    title: book.name,
    introHtml: paragraph(text.summary) + paragraph(text.setting),
    introText: `${text.summary}\n\n${text.setting}`,
    summary: text.summary,
    wonder: text.line,
    setting: text.setting,
    themes: [...themes],
    keyFigures: figures.map(({ entityId, label, summary }) => ({
      id: entityId,
      label,
      reason: summary,
    })),
    sections: [...sections],
    reading: {
      totalWordCount,
      estimatedReadMinutes: Math.max(1, Math.round(totalWordCount / WORDS_A_MINUTE)),
      sectionCount: sections.length,
    },
    sourceAttribution: [{ source: OUR_TEXTS }],
  };
  return {
    id: `${TRANSLATION_ID}:${book.osis}`,
    translation_id: TRANSLATION_ID,
    book_osis: book.osis,
    book_num: book.num,
    payload_json: JSON.stringify(overview),
  };
}

function introductionRow({ book, text, sections, figures }: BookDescription): TableRow {
  const parts = sections.map((section) => `<h3>${section.title}</h3>${section.html}`);
  const entry: ResourceEntry = {
    id: `selvandrine:book:${book.osis}`,
    articleId: `book-${book.osis}`,
    resourceKind: "book_intro",
    resourceCode: OUR_TEXTS,
    title: book.name,
    summary: text.line,
    previewText: text.summary,
    bodyHtml: paragraph(text.summary) + paragraph(text.setting) + parts.join(""),
    indexReference: `${book.osis}.1.1`,
    bookOsis: book.osis,
    sourceLookupKeys: [`selvandrine:reference:book-${book.osis}`.toLowerCase()],
    linkedEntityIds: figures.map((figure) => figure.entityId),
    sourceAttribution: [{ source: OUR_TEXTS }],
    detailTarget: { kind: "book_overview", bookOsis: book.osis },
  };
  return {
    resource_id: entry.id,
    resource_kind: entry.resourceKind,
    sort_title: book.name.toLowerCase(),
    payload_json: JSON.stringify(entry),
  };
}

function countWords(text: string): number {
  return text.split(/\s+/u).filter(Boolean).length;
}
