import { useState } from "react";
import { showAlert } from "../../platform/system/alerts";
import { pinExistingNote } from "./model/pin-commands";
import { confirmPutAwayPinnedNote } from "./model/put-away";
import { usePinnedNoteId } from "./use-pinned-note";

interface NotePinAction {
  readonly pinned: boolean;
  readonly busy: boolean;
  readonly toggle: () => void;
}

/** Behind a note's own pin button. */
export function useNotePinAction(noteId: string | null): NotePinAction {
  const pinned = usePinnedNoteId() === noteId && noteId !== null;
  const [busy, setBusy] = useState(false);
  const toggle = () => {
    if (!noteId || busy) return;
    if (pinned) return confirmPutAwayPinnedNote(noteId);
    setBusy(true);
    void pinExistingNote(noteId)
      .catch(tellOfFailure)
      .then(() => setBusy(false));
  };
  return { pinned, busy, toggle };
}

function tellOfFailure(error: unknown): void {
  console.warn("The note could not be pinned:", error);
  showAlert({
    title: "Could not pin this note",
    message: "It is still in your journal. Try again in a moment.",
  });
}
