import type { EditorState } from "@codemirror/state";
import { EditorView } from "@codemirror/view";
import type { EditorDelta } from "./types";

/** Whole lines that come or go before or after it leave the line alone. */
export function changesCaretLine({ doc, selection }: EditorState, delta: EditorDelta): boolean {
  const { rangeStartUtf16: start, rangeEndUtf16: end, replacementText: text } = delta;
  const line = doc.lineAt(selection.main.head);
  if (end < line.from || start > line.to) return false;
  const endsLine = text ? text.endsWith("\n") : doc.lineAt(start).from === start;
  const startsLine = text ? text.startsWith("\n") : doc.lineAt(end).to === end;
  return !((end === line.from && endsLine) || (start === line.to && startsLine));
}

/** The engine's private account of the text that it shares with Android's keyboard. */
interface SharedWindow {
  to: number;
  pendingContextChange: unknown;
  readonly composing: { readonly drifted: boolean } | null;
}

/**
 * Once another line has changed under a composition, the engine stops counting the composed letters
 * into the shared text, and doubles those near the end of the note. This counts them. It reaches
 * into the engine, whose version is pinned; the journey of the composed word tells when it can go.
 */
export const keepDriftedComposition = EditorView.updateListener.of(({ view, changes }) => {
  const shared: SharedWindow | null = Reflect.get(view, "observer").editContext;
  if (!shared?.composing?.drifted || !shared.pendingContextChange || changes.empty) return;
  shared.pendingContextChange = null;
  shared.to += changes.newLength - changes.length;
});
