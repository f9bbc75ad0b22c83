import { createPreference, oneOf } from "../../../../core/state/create-preference";
import type { ReferenceLine } from "../../../../platform/note-text-view/types";

export type NoteInlineReferenceVisualStyle =
  "linked-note-highlight" | "legacy-underline" | "legacy-dotted-underline";

export const REFERENCE_LINES: Readonly<Record<NoteInlineReferenceVisualStyle, ReferenceLine>> = {
  "linked-note-highlight": { textDecorationLine: "none", textDecorationStyle: "solid" },
  "legacy-underline": { textDecorationLine: "underline", textDecorationStyle: "solid" },
  "legacy-dotted-underline": { textDecorationLine: "underline", textDecorationStyle: "dotted" },
};

export const noteInlineReferenceStyle$ = createPreference<NoteInlineReferenceVisualStyle>({
  key: "selvandrine:note-inline-reference-visual-style",
  parse: oneOf("linked-note-highlight", "legacy-underline", "legacy-dotted-underline"),
  fallback: "linked-note-highlight",
  subject: "note inline reference style synchronously",
});

export function setLiveNoteInlineReferenceVisualStyle(style: NoteInlineReferenceVisualStyle): void {
  if (style !== noteInlineReferenceStyle$.getState()) noteInlineReferenceStyle$.set(style);
}
