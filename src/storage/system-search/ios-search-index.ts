import type { Annotation, AnnotationUpsert } from "../../contracts/annotation";
import type { Note, NoteUpsert } from "../../contracts/note";
import type { ReadingHistory } from "../reading-history/history";
import { isIOSSearchNativeAvailable } from "./service";

// Hands changes on to the phone's search, one after the other. Nobody needs to wait for the promises:
// they never reject. Where there is no such search, not even the code of the feed is loaded.

type Feed = typeof import("./feed");

let lastTask: Promise<void> = Promise.resolve();

export function queueIOSSearchBootstrapSync(reason = "bootstrap"): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.syncEverything(reason));
}

export function queueIOSSearchNoteUpsert(note: Note | NoteUpsert): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.indexNote(note));
}

export function queueIOSSearchNoteDeletion(noteId: string): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.removeNote(noteId));
}

export function queueIOSSearchAnnotationUpsert(
  annotation: Annotation | AnnotationUpsert,
): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.indexAnnotation(annotation));
}

export function queueIOSSearchAnnotationDeletion(annotationId: string): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.removeAnnotation(annotationId));
}

/** Reads the history itself when none is given. */
export function queueIOSSearchReadingHistorySync(history?: ReadingHistory): Promise<void> {
  return enqueueSearchIndexTask((feed) => feed.syncPassages(history));
}

function enqueueSearchIndexTask(task: (feed: Feed) => Promise<void>): Promise<void> {
  lastTask = lastTask.then(async () => {
    if (!isIOSSearchNativeAvailable()) return;
    try {
      await task(await import("./feed"));
    } catch (error) {
      console.warn("[ios-search] indexing task failed", error);
    }
  });
  return lastTask;
}
