import type { Annotation } from "../contracts/annotation";
import type { ChapterLocation } from "../core/books";
import { groupBy } from "../core/group";
import { parseReference } from "../core/references";
import { listAnnotationsForChapter } from "./annotations/annotation-reads";
import {
  type ChapterNoteLink,
  listNoteReferenceLinksForChapter,
  listReferencesByNote,
} from "./notes/linked-notes";
import { listNoteIdentityFacts, type NoteIdentityFacts } from "./notes/note-reads";
import { listSavedVersesForChapter, type SavedVerse } from "./saved-verses";

/** A note that mentions a verse, as that verse sees it. */
export interface LinkedNoteConnection extends NoteIdentityFacts {
  readonly id: string;
  readonly title: string;
  readonly preview: string;
  /** The words around the mention; may be empty. */
  readonly contextPreview: string;
  /** What else the note mentions: "Romans 8:28", "John 4:1-3". */
  readonly otherReferences: readonly string[];
  readonly updatedAt: string;
}

/** Everything of a person's own that touches one verse, the latest first. */
export interface VerseConnections {
  readonly noteCount: number;
  readonly annotationCount: number;
  readonly isSaved: boolean;
  readonly savedVerse: SavedVerse | null;
  readonly notes: readonly LinkedNoteConnection[];
  readonly annotations: readonly Annotation[];
}

/** By verse number; a verse that nothing touches is left out. */
export type ChapterVerseConnections = ReadonlyMap<number, VerseConnections>;

export const EMPTY_VERSE_CONNECTIONS: VerseConnections = {
  noteCount: 0,
  annotationCount: 0,
  isSaved: false,
  savedVerse: null,
  notes: [],
  annotations: [],
};

// The end of Psalm 119. People type ranges, and one may end at any number.
const HIGHEST_VERSE = 176;

/** `book` is the English name. */
export async function getChapterVerseConnections(
  book: string,
  chapter: number,
): Promise<ChapterVerseConnections> {
  const place = { book, chapter };
  const [links, annotations, saved] = await Promise.all([
    listNoteReferenceLinksForChapter(book, chapter),
    listAnnotationsForChapter(book, chapter),
    listSavedVersesForChapter(book, chapter),
  ]);

  const connections = new Map<number, VerseConnections>();
  const of = (verse: number) => connections.get(verse) ?? EMPTY_VERSE_CONNECTIONS;
  for (const { verse, note } of await connectNotes(links, place)) {
    const notes = [...of(verse).notes, note];
    connections.set(verse, { ...of(verse), notes, noteCount: notes.length });
  }
  for (const annotation of annotations) {
    for (const verse of versesCoveredBy(
      annotation.scriptureRef || annotation.verseReference,
      place,
    )) {
      const all = [...of(verse).annotations, annotation];
      connections.set(verse, { ...of(verse), annotations: all, annotationCount: all.length });
    }
  }
  for (const savedVerse of saved) {
    connections.set(savedVerse.verse, { ...of(savedVerse.verse), isSaved: true, savedVerse });
  }
  return connections;
}

async function connectNotes(links: readonly ChapterNoteLink[], place: ChapterLocation) {
  const linksByNote = groupBy(links, (link) => link.noteId);
  const ids = [...linksByNote.keys()];
  const [references, facts] = await Promise.all([
    listReferencesByNote(ids),
    listNoteIdentityFacts(ids),
  ]);
  return [...linksByNote].flatMap(([id, ownLinks]) => {
    const [{ noteTitle, notePreview, noteUpdatedAt }] = ownLinks;
    const mentions = (references.get(id) ?? []).map((reference) => ({
      reference,
      verses: versesCoveredBy(reference, place),
    }));
    return [...closestLinkByVerse(ownLinks)].map(([verse, { contextPreview }]) => {
      const note: LinkedNoteConnection = {
        ...facts.get(id),
        id,
        title: noteTitle,
        preview: notePreview,
        contextPreview,
        otherReferences: mentions
          .filter(({ verses }) => !verses.has(verse))
          .map(({ reference }) => reference),
        updatedAt: noteUpdatedAt,
      };
      return { verse, note };
    });
  });
}

/** The narrowest mention that has words around it says most about a verse. */
function closestLinkByVerse(links: readonly ChapterNoteLink[]): Map<number, ChapterNoteLink> {
  const spanOf = (link: ChapterNoteLink) => Math.max(0, link.verseEnd - link.verseStart);
  const closest = new Map<number, ChapterNoteLink>();
  for (const link of links) {
    for (const verse of expandRange(link.verseStart, link.verseEnd)) {
      const known = closest.get(verse);
      const isCloser =
        !known || (link.contextPreview && (!known.contextPreview || spanOf(known) > spanOf(link)));
      if (isCloser) closest.set(verse, link);
    }
  }
  return closest;
}

/** Of "John 3:16-18" as of "John 3:16, 18-20"; none for a whole chapter or another one. */
function versesCoveredBy(reference: string, { book, chapter }: ChapterLocation): Set<number> {
  const [first = "", ...further] = reference.split(",");
  const prefix = first.slice(0, first.indexOf(":") + 1);
  const parts = [first, ...further.map((part) => prefix + part.trim())];
  return new Set(
    parts.flatMap((part) => {
      const parsed = parseReference(part);
      if (parsed?.book !== book || parsed.chapter !== chapter) return [];
      return expandRange(parsed.verse, parsed.endVerse ?? parsed.verse);
    }),
  );
}

function expandRange(first: number, last: number): number[] {
  const start = Math.max(1, first);
  const end = Math.min(Math.max(start, last), HIGHEST_VERSE);
  return Array.from({ length: Math.max(0, end - start + 1) }, (_, index) => start + index);
}
