import { useStore } from "zustand";
import type { NoteTextColors } from "../../../platform/note-text-view/types";
import { colors, paperColors as paper } from "../../../ui/theme/theme";
import { noteInlineReferenceStyle$, REFERENCE_LINES } from "./model/reference-style";

interface OwnColors {
  readonly textColor?: string | undefined;
  readonly selectionColor?: string | undefined;
  readonly placeholderTextColor?: string | undefined;
}

/** How the text view of any editor is coloured. */
export function useNoteTextColors(own: OwnColors): NoteTextColors {
  return {
    textColor: own.textColor ?? colors.text,
    placeholderTextColor: own.placeholderTextColor ?? colors.textMuted,
    selectionColor: own.selectionColor ?? colors.accent,
    referenceLine: REFERENCE_LINES[useStore(noteInlineReferenceStyle$)],
    referenceTextColor: paper.amberStrong,
    referenceBackgroundColor: paper.amberWash,
    activeReferenceTextColor: paper.amberStrong,
    activeReferenceBackgroundColor: paper.amberWashStrong,
    expandedReferenceTextColor: paper.amberStrong,
    expandedReferenceBackgroundColor: paper.amberWashStrong,
    highlightTextColor: paper.ink,
    highlightBackgroundColor: paper.inkWash,
    quoteTextColor: paper.amberStrong,
    quoteBackgroundColor: paper.amberWash,
    quoteRuleColor: paper.amber,
  };
}
