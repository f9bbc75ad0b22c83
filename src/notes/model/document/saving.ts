import { createStore } from "zustand/vanilla";
import { afterDelay, afterPaint, type Cancel } from "../../../platform/system/schedule";
import {
  createEditorSaveState,
  type EditorSaveEvent,
  type EditorSavePresentation,
  type EditorSaveState,
  hasUnsavedChanges,
  projectEditorSavePresentation,
  reduceEditorSaveState,
} from "./save-state";

interface NoteSaveStatus {
  readonly saveTruth: EditorSaveState;
  readonly saveState: EditorSavePresentation;
}

const PAUSE_MS = 260;
/** Steady typing never pauses. */
const LONGEST_WAIT_MS = 2000;
/**
 * Writing a long note holds the page for a frame or two. Near the end of the longest wait that is
 * done as soon as a letter is on the screen, when the next key is furthest off.
 */
const LETTER_WAIT_MS = 400;
const SAVED_SHOWN_MS = 2000;

/**
 * Decides when a note is saved. `write` stores the note as it is at that moment and answers whether
 * it could; it never rejects, and is never called while it runs.
 */
export function createNoteSaver(write: (revision: number) => Promise<boolean>) {
  const status$ = createStore<NoteSaveStatus>(() => ({
    saveTruth: createEditorSaveState(),
    saveState: "idle",
  }));
  let cancelPause: Cancel | null = null;
  let cancelDeadline: Cancel | null = null;
  let isNearDeadline = false;
  let cancelAfterLetter: Cancel | null = null;
  let cancelSavedNotice: Cancel | null = null;
  let running: Promise<boolean> | null = null;

  const getTruth = () => status$.getState().saveTruth;

  function publish(saveTruth: EditorSaveState) {
    const saveState = projectEditorSavePresentation(saveTruth, cancelSavedNotice !== null);
    status$.setState({ saveTruth, saveState });
  }

  const send = (event: EditorSaveEvent) => publish(reduceEditorSaveState(getTruth(), event));

  function stopWaiting() {
    cancelPause?.();
    cancelDeadline?.();
    cancelAfterLetter?.();
    cancelPause = null;
    cancelDeadline = null;
    cancelAfterLetter = null;
    isNearDeadline = false;
  }

  function awaitDeadline(): Cancel {
    return afterDelay(LONGEST_WAIT_MS - LETTER_WAIT_MS, () => {
      isNearDeadline = true;
      cancelDeadline = afterDelay(LETTER_WAIT_MS, () => void flush());
    });
  }

  function showSaved() {
    cancelSavedNotice?.();
    cancelSavedNotice = afterDelay(SAVED_SHOWN_MS, () => {
      cancelSavedNotice = null;
      publish(getTruth());
    });
  }

  async function writeUntilSaved(): Promise<boolean> {
    while (hasUnsavedChanges(getTruth())) {
      const revision = getTruth().dirtyRevision;
      send({ type: "started", revision });
      if (await write(revision)) {
        showSaved();
        send({ type: "succeeded", revision, savedAt: Date.now() });
      } else {
        send({ type: "failed", revision });
        if (getTruth().dirtyRevision === revision) break;
      }
    }
    running = null;
    return !hasUnsavedChanges(getTruth());
  }

  /** Waits for no timer and no frame: a page that is closing gets neither. */
  function flush(): Promise<boolean> {
    stopWaiting();
    running ??= Promise.resolve().then(writeUntilSaved);
    return running;
  }

  return {
    status$,
    flush,
    getRevision: () => getTruth().dirtyRevision,
    isUnsaved: () => hasUnsavedChanges(getTruth()),
    changed() {
      cancelPause?.();
      cancelPause = afterDelay(PAUSE_MS, () => void flush());
      cancelDeadline ??= awaitDeadline();
      if (isNearDeadline) cancelAfterLetter ??= afterPaint(() => void flush());
      send({ type: "dirty", revision: getTruth().dirtyRevision + 1 });
    },
    /** The note is what the database holds. Revisions go on, for a write that is under way. */
    reset() {
      stopWaiting();
      send({ type: "reset", revision: getTruth().dirtyRevision });
    },
  };
}
