import type { Annotation } from "../../contracts/annotation";
import type { Note } from "../../contracts/note";
import { createListeners } from "../../core/listeners";
import { isoStringToTimestamp } from "../records/timestamps";

/** All that the journal lists, latest edit first. A record that did not change stays the same object. */
export interface NotesDomainSnapshot {
  readonly notes: readonly Note[];
  readonly annotations: readonly Annotation[];
}

let cached: NotesDomainSnapshot | null = null;
const listeners = createListeners<[NotesDomainSnapshot]>("A journal listener failed:");

export function getCachedNotesDomainSnapshot(): NotesDomainSnapshot | null {
  return cached;
}

/** Tells nobody. */
export function setCachedNotesDomainSnapshot(snapshot: NotesDomainSnapshot | null): void {
  cached = snapshot;
}

/** Told when an editor has saved a note. */
export const subscribeToNotesDomainSnapshot = listeners.add;

/** Null, and nothing happens, while the journal has not been loaded. */
export function applyPersistedNoteToCachedNotesDomainSnapshot(
  note: Note,
): NotesDomainSnapshot | null {
  if (!cached) return null;
  const listed = cached.notes.find(({ id }) => id === note.id);
  const others = cached.notes.filter((other) => other !== listed);
  // Saving never moves a note, and an editor knows only the folder that it was opened with.
  const saved = listed ? { ...note, folderId: listed.folderId } : note;
  const notes = note.deletedAt ? others : [saved, ...others].sort(byLatestEdit);
  const snapshot = { ...cached, notes };
  cached = snapshot;
  listeners.notify(snapshot);
  return snapshot;
}

function byLatestEdit(a: Note, b: Note): number {
  return (isoStringToTimestamp(b.updatedAt) ?? 0) - (isoStringToTimestamp(a.updatedAt) ?? 0);
}
