import { createStore } from "zustand/vanilla";
import { afterDelay, type Cancel } from "../../../platform/system/schedule";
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
    cancelPause = null;
    cancelDeadline = null;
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
      cancelDeadline ??= afterDelay(LONGEST_WAIT_MS, () => void flush());
      send({ type: "dirty", revision: getTruth().dirtyRevision + 1 });
    },
    /** The note is what the database holds. Revisions go on, for a write that is under way. */
    reset() {
      stopWaiting();
      send({ type: "reset", revision: getTruth().dirtyRevision });
    },
  };
}
