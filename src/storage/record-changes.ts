import { createListeners } from "../core/listeners";

const listeners = createListeners("A listener to record changes failed:");
let revision = 0;

/**
 * Whoever changes what a person has written, marked or filed calls it after the commit.
 * `writeRecords` does so for its callers.
 */
export function notifyRecordsChanged(): void {
  revision += 1;
  listeners.notify();
}

/** An open note saves at every pause, so heavy readers throttle. Returns its remover. */
export function subscribeRecordChanges(listener: () => void): () => void {
  return listeners.add(listener);
}

/** Rises with each change of this run. */
export function getRecordRevision(): number {
  return revision;
}
