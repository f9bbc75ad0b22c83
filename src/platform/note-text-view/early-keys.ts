import type { Extension } from "@codemirror/state";
import { type EditorView, ViewPlugin } from "@codemirror/view";

/**
 * Ahead of the engine, which on phones holds some keys back and forgets their modifiers. It never sees a
 * key that `press` says to have taken.
 */
export function keysBeforeEngine(
  press: (event: KeyboardEvent, view: EditorView) => boolean,
): Extension {
  return ViewPlugin.define((view) => {
    const onKeyDown = (event: KeyboardEvent) => {
      if (!event.isComposing && press(event, view)) event.preventDefault();
    };
    view.dom.addEventListener("keydown", onKeyDown, { capture: true });
    return {};
  });
}
