import type { ResourceEntry } from "../../src/contracts/resource";
import { escapeHtml } from "../../src/core/builders/commentary-html";
import { truncateText } from "../../src/core/text";
import { linkPassage } from "../authored/html";
import type { Bible, BibleBook, BibleChapter, TableRow } from "../pipeline/types";

/** The text's own footnotes to one chapter, as a study note. */
export interface ChapterNote {
  readonly id: string;
  readonly articleId: string;
  readonly title: string;
  readonly book: BibleBook;
  readonly verseStart: number;
  readonly verseEnd: number;
  readonly preview: string;
  readonly html: string;
}

const MAX_PREVIEW = 180;

/** By OSIS chapter; chapters without footnotes have none. */
export function buildChapterNotes(bible: Bible): Map<string, ChapterNote> {
  return new Map(
    bible.books.flatMap((book) =>
      book.chapters.flatMap((chapter) => {
        const note = buildChapterNote(book, chapter);
        return note ? [[`${book.osis}.${chapter.chapter}`, note] as const] : [];
      }),
    ),
  );
}

function buildChapterNote(book: BibleBook, { chapter, verses }: BibleChapter): ChapterNote | null {
  const noted = verses.filter((verse) => verse.footnotes.length > 0);
  const [first] = noted;
  const last = noted.at(-1);
  if (!first || !last) return null;
  const items = noted.flatMap(({ verse, footnotes }) =>
    footnotes.map(({ text, anchorPhrase }) => ({ verse, text, anchorPhrase })),
  );
  const lines = items.map(({ verse, text }) => {
    const place = {
      chapterStart: chapter,
      verseStart: verse,
      chapterEnd: chapter,
      verseEnd: verse,
    };
    const link = linkPassage(
      { bookOsis: book.osis, bookNum: book.num, ...place },
      `${chapter}:${verse}`,
    );
    return `<li>${link} ${escapeHtml(text)}</li>`;
  });
  const preview = items.map(({ verse, text }) => `${chapter}:${verse} ${text}`).join("; ");
  return {
    id: `selvandrine:notes:${book.osis}.${chapter}`,
    articleId: `notes-${book.osis}-${chapter}`,
    title: `Notes on ${book.name} ${chapter}`,
    book,
    verseStart: first.verse,
    verseEnd: last.verse,
    preview: truncateText(preview, MAX_PREVIEW),
    html: `<ul>${lines.join("")}</ul>`,
  };
}

export function* chapterNoteRows(
  bible: Bible,
  notes: ReadonlyMap<string, ChapterNote>,
): Generator<TableRow> {
  for (const [chapter, { id, articleId, title, book, verseStart, preview, html }] of notes) {
    const entry: ResourceEntry = {
      id,
      articleId,
      resourceKind: "study_note",
      resourceCode: bible.name,
      title,
      summary: preview,
      previewText: preview,
      bodyHtml: html,
      indexReference: `${chapter}.${verseStart}`,
      bookOsis: book.osis,
      sourceLookupKeys: [`selvandrine:reference:${articleId}`.toLowerCase()],
      linkedEntityIds: [],
      sourceAttribution: [{ source: bible.name }],
    };
    yield {
      resource_id: id,
      resource_kind: "study_note",
      sort_title: title.toLowerCase(),
      payload_json: JSON.stringify(entry),
    };
  }
}
