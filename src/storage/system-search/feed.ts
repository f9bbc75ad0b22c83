import type { Annotation, AnnotationUpsert } from "../../contracts/annotation";
import type { Note, NoteUpsert } from "../../contracts/note";
import { bookNameToOsis } from "../../core/books";
import { listAllAnnotations } from "../annotations/annotation-reads";
import { getCoreContentSQLiteDatabase } from "../databases/registry";
import { getReadyUserDb } from "../databases/user-preparation";
import { getAnnotationHref, getNoteHref, hrefToAppUrl } from "../links/app-links";
import { listAllNotes } from "../notes/note-reads";
import { ensureCoreContentDatabase } from "../packs/core/install";
import {
  buildHistoryFromEntries,
  type ReadingHistory,
  type ReadingHistoryEntry,
} from "../reading-history/history";
import { readHistoryRows } from "../reading-history/rows";
import { indexItemsInBatches } from "./batches";
import { deleteIOSSearchDomains, deleteIOSSearchItems, indexIOSSearchItems } from "./service";
import { syncStudyDomainsIfNeeded } from "./study-feed";
import {
  buildAnnotationIndexItem,
  buildNoteIndexItem,
  buildRecentPassageIndexItem,
} from "./user-items";

const RECENT_PASSAGES = 12;

export async function syncEverything(reason: string): Promise<void> {
  console.log(`[ios-search] sync start (${reason})`);
  await deleteIOSSearchDomains(["selvandrine.user.notes", "selvandrine.user.annotations"]);
  await indexItemsInBatches((await listAllNotes()).map(buildNoteIndexItem));
  await indexItemsInBatches((await listAllAnnotations()).map(buildAnnotationIndexItem));
  await syncPassages();
  await syncStudyDomainsIfNeeded();
  console.log(`[ios-search] sync complete (${reason})`);
}

export async function syncPassages(history?: ReadingHistory): Promise<void> {
  const { recent } = history ?? buildHistoryFromEntries(readHistoryRows(await getReadyUserDb()));
  const entries = recent.slice(0, RECENT_PASSAGES);
  const items = await Promise.all(
    entries.map(async (entry, position) =>
      buildRecentPassageIndexItem(entry, position, await describeRecentPassage(entry)),
    ),
  );
  await deleteIOSSearchDomains(["selvandrine.user.passages"]);
  await indexItemsInBatches(items);
}

export async function indexNote(note: Note | NoteUpsert): Promise<void> {
  await indexIOSSearchItems([buildNoteIndexItem(note)]);
}

export async function removeNote(noteId: string): Promise<void> {
  await deleteIOSSearchItems([hrefToAppUrl(getNoteHref(noteId))]);
}

export async function indexAnnotation(annotation: Annotation | AnnotationUpsert): Promise<void> {
  await indexIOSSearchItems([buildAnnotationIndexItem(annotation)]);
}

export async function removeAnnotation(annotationId: string): Promise<void> {
  await deleteIOSSearchItems([hrefToAppUrl(getAnnotationHref(annotationId))]);
}

async function describeRecentPassage({ book, chapter }: ReadingHistoryEntry): Promise<string> {
  const fallback = `Continue in ${book} ${chapter}`;
  try {
    await ensureCoreContentDatabase();
    const row = getCoreContentSQLiteDatabase().firstSync<{ intro: string; title: string }>(
      `SELECT payload_json ->> '$.intro' AS intro, payload_json ->> '$.title' AS title
       FROM chapter_payloads WHERE book_osis = ? AND chapter = ?`,
      [bookNameToOsis(book), chapter],
    );
    return row?.intro || row?.title || fallback;
  } catch {
    return fallback;
  }
}
