import { useCallback } from "react";
import { useHistoryVisibility } from "../../capture/history/use-contextual-history";
import { listAnnotationsForVerseReference } from "../../storage/annotations/annotation-reads";
import { listNotesForVerseReference } from "../../storage/notes/linked-notes";
import { useLibraryRevision, useRead } from "../../ui/common/use-read";

/** The annotations on a passage, and the notes that mention it. */
export function usePassageHistory(reference: string) {
  const readBoth = useCallback(
    () =>
      Promise.all([
        listAnnotationsForVerseReference(reference),
        listNotesForVerseReference(reference),
      ]),
    [reference],
  );
  const read = useRead(readBoth, useLibraryRevision());
  const [annotations, notes] = read.kind === "ready" ? read.value : [[], []];
  return {
    annotations,
    notes,
    loading: read.kind === "loading",
    ...useHistoryVisibility(reference),
  };
}
