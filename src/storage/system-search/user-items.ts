import type { Annotation, AnnotationUpsert } from "../../contracts/annotation";
import type { Note, NoteUpsert } from "../../contracts/note";
import { knownFields } from "../../core/fields";
import { extractNoteReferences } from "../../core/note-text/mentions";
import { formatAnnotationHeaderTitle, getAnnotationQuotePreview } from "../display/annotation-text";
import { getPrimaryNotePreviewText } from "../display/note-text";
import { getAnnotationHref, getBibleChapterHref, getNoteHref } from "../links/app-links";
import type { ReadingHistoryEntry } from "../reading-history/history";
import { isoStringToTimestamp } from "../records/timestamps";
import { buildSearchIndexItem, type SearchIndexItem } from "./items";
import { clampRankingHint, getRecencyRankingHint } from "./ranking";

export function buildNoteIndexItem(note: Note | NoteUpsert): SearchIndexItem {
  const { linked, detected } = extractNoteReferences(note.blocks);
  const { speaker, series, source, link } = note.teachingDetails ?? {};
  return buildSearchIndexItem({
    href: getNoteHref(note.id),
    domain: "selvandrine.user.notes",
    title: note.title,
    typeLabel: "Note",
    lineLabel: "My note",
    showsType: false,
    description: getPrimaryNotePreviewText(note),
    keywords: ["Note", "Notes", note.tags, linked, detected, speaker, series, source, link],
    rankingHint: getRecencyRankingHint(isoStringToTimestamp(note.updatedAt), {
      min: 78,
      max: 100,
      days: 120,
    }),
    marks: getWrittenMarks(note),
  });
}

export function buildAnnotationIndexItem(
  annotation: Annotation | AnnotationUpsert,
): SearchIndexItem {
  const { verseReference, scriptureRef, labels, sourceContext } = annotation;
  return buildSearchIndexItem({
    href: getAnnotationHref(annotation.id),
    domain: "selvandrine.user.annotations",
    title: formatAnnotationHeaderTitle(verseReference, sourceContext),
    typeLabel: "Annotation",
    lineLabel: "My annotation",
    showsType: false,
    description: getAnnotationQuotePreview(annotation),
    keywords: [
      "Annotation",
      "Annotations",
      labels,
      verseReference,
      scriptureRef,
      sourceContext?.label,
      sourceContext?.title,
      sourceContext?.sectionTitle,
    ],
    rankingHint: getRecencyRankingHint(isoStringToTimestamp(annotation.updatedAt), {
      min: 76,
      max: 98,
      days: 120,
    }),
    marks: getWrittenMarks(annotation),
  });
}

/** `position` is 0 for the chapter that was read last. */
export function buildRecentPassageIndexItem(
  { book, chapter, timestamp }: ReadingHistoryEntry,
  position: number,
  description: string,
): SearchIndexItem {
  const title = `${book} ${chapter}`;
  const recency = getRecencyRankingHint(timestamp, { min: 62, max: 96, days: 45 });
  return buildSearchIndexItem({
    href: getBibleChapterHref(book, chapter),
    domain: "selvandrine.user.passages",
    title,
    typeLabel: "Passage",
    lineLabel: "Bible",
    showsType: true,
    description,
    keywords: ["Passage", "Bible", "Recent Passage", book, title],
    rankingHint: clampRankingHint(recency - Math.min(2 * position, 14)),
    marks: {
      isUserCurated: true,
      lastUsedAt: timestamp,
      contentCreatedAt: timestamp,
      metadataUpdatedAt: timestamp,
    },
  });
}

function getWrittenMarks(record: Pick<Note, "createdAt" | "updatedAt">) {
  const updatedAt = isoStringToTimestamp(record.updatedAt);
  const createdAt = isoStringToTimestamp(record.createdAt);
  return {
    isUserCreated: true,
    isUserCurated: true,
    ...knownFields({
      lastUsedAt: updatedAt,
      contentCreatedAt: createdAt ?? updatedAt,
      metadataUpdatedAt: updatedAt ?? createdAt,
    }),
  };
}
