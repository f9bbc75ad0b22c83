import { createListeners } from "../core/listeners";

const listeners = createListeners("A library listener failed:");
let revision = 0;

/**
 * Whoever changes what a person has written, marked or filed calls it after the commit.
 * `writeRecords` does so for its callers.
 */
export function notifyLibraryChanged(): void {
  revision += 1;
  listeners.notify();
}

/** An open note saves at every pause, so heavy readers throttle. Returns its remover. */
export function subscribeLibraryChanges(listener: () => void): () => void {
  return listeners.add(listener);
}

/** Rises with each change of this run. */
export function getLibraryRevision(): number {
  return revision;
}
