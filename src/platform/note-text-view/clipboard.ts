import type { Extension } from "@codemirror/state";
import { EditorView } from "@codemirror/view";
import type { NoteTextProtocol } from "./protocol";

export function clipboard(protocol: NoteTextProtocol): Extension {
  // With a bare caret the engine would take the whole line.
  const isBareCaret = (_: Event, view: EditorView) => view.state.selection.main.empty;
  return [
    EditorView.clipboardInputFilter.of((text) => text.replace(/\r\n?/g, "\n")),
    EditorView.clipboardOutputFilter.of((_, { selection: { main } }) =>
      protocol.session().getClipboardText(main.from, main.to),
    ),
    EditorView.domEventHandlers({
      copy: isBareCaret,
      cut: isBareCaret,
      // A move would be two changes at once, and an edit is one range.
      dragstart: () => true,
      drop: (event) => Boolean(event.dataTransfer?.files.length),
    }),
  ];
}
