import { createStore } from "zustand/vanilla";
import {
  createNoteEditorInteractionState,
  type NoteEditorInteractionEvent,
  reduceNoteEditorInteraction,
} from "./model/interaction";

export type EditorInteraction = ReturnType<typeof createEditorInteraction>;

/** What the cards and the viewport must agree on. */
export function createEditorInteraction() {
  const state$ = createStore(createNoteEditorInteractionState);
  return {
    state$,
    send: (event: NoteEditorInteractionEvent) =>
      state$.setState(reduceNoteEditorInteraction(state$.getState(), event), true),
  };
}
