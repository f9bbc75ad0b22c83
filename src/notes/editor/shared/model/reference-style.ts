import { createPreference, oneOf } from "../../../../core/state/create-preference";

export type NoteInlineReferenceVisualStyle =
  "linked-note-highlight" | "legacy-underline" | "legacy-dotted-underline";

/** For `text-decoration`. */
export const REFERENCE_LINES: Readonly<Record<NoteInlineReferenceVisualStyle, string>> = {
  "linked-note-highlight": "none",
  "legacy-underline": "underline",
  "legacy-dotted-underline": "underline dotted",
};

export const noteInlineReferenceStyle$ = createPreference<NoteInlineReferenceVisualStyle>({
  key: "selvandrine:note-inline-reference-visual-style",
  parse: oneOf("linked-note-highlight", "legacy-underline", "legacy-dotted-underline"),
  fallback: "linked-note-highlight",
  onReadFailure: (error) =>
    console.warn("Failed to read note inline reference style synchronously:", error),
  onWriteFailure: (error) =>
    console.warn("Failed to persist note inline reference style synchronously:", error),
});

export function setLiveNoteInlineReferenceVisualStyle(style: NoteInlineReferenceVisualStyle): void {
  if (style !== noteInlineReferenceStyle$.getState()) noteInlineReferenceStyle$.set(style);
}
