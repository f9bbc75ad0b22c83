import { useSyncExternalStore } from "react";
import { useShallow } from "zustand/react/shallow";
import {
  followPinnedNote,
  type PinnedRecord,
  pinnedRecord$,
  refreshPinnedNote,
} from "./model/pinned-record";

interface PinnedNote extends PinnedRecord {
  /** Pinned, but deleted or not to be found. */
  readonly missing: boolean;
  readonly refresh: () => void;
}

export interface PinnedNoteSummary {
  readonly noteId: string;
  readonly title: string;
}

export function usePinnedNoteId(): string | null {
  return usePinnedRecord((record) => record.pinnedNoteId);
}

/** Draws its view again at every save, so also while someone types. */
export function usePinnedNote(): PinnedNote {
  return usePinnedRecord((record) => ({
    ...record,
    missing: record.pinnedNoteId !== null && record.resolved && record.note === null,
    refresh: refreshPinnedNote,
  }));
}

/** For those who only name the note: null unless it is there, and the same through every save. */
export function usePinnedNoteSummary(): PinnedNoteSummary | null {
  return usePinnedRecord(({ note, resolved }) =>
    note && resolved ? { noteId: note.id, title: note.title } : null,
  );
}

function usePinnedRecord<Part>(select: (record: PinnedRecord) => Part): Part {
  const selectStable = useShallow(select);
  return useSyncExternalStore(subscribe, () => selectStable(pinnedRecord$.getState()));
}

function subscribe(listener: () => void): () => void {
  followPinnedNote();
  return pinnedRecord$.subscribe(listener);
}
