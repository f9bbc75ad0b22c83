import {
  buildLongFormLinkedNoteBlocks,
  buildLongFormLinkedNoteTitle,
} from "../../../capture/model/note-builders";
import type { NoteCapture } from "../../../capture/model/working-note";
import type { AnnotationSourceContext, AnnotationSourceType } from "../../../contracts/annotation";
import type { CaptureSelection } from "../../../longform/model/selection";
import type { NewAnnotation } from "../../../storage/annotations/annotation-writes";

/** What an entry's annotations are filed under. */
export interface AnnotationSource {
  readonly sourceType: AnnotationSourceType;
  readonly sourceId: string;
}

/** All in which the capture of one screen differs from that of another. */
export interface EntryCaptureValues extends AnnotationSource {
  readonly portalId: string;
  readonly testIDPrefix: string;
  readonly inputLabel: string;
  readonly placeholder: string;
  /** What the entry is called within a sentence. */
  readonly contextNoun: string;
  /** Names the source above the field. */
  readonly contextText: string;
  /** Names the source in a note. */
  readonly noteSourceLine: string;
  /** That of the selection, while there is one. */
  readonly sectionId: string;
  readonly referenceLabel: string;
  readonly sourceContext: AnnotationSourceContext;
  /** Is quoted when no sentence is selected. */
  readonly fallbackText: string;
  readonly thoughtLabels: readonly string[];
  readonly highlightLabels: readonly string[];
}

/** Without a text it is a highlight. */
export function buildEntryAnnotation(
  values: EntryCaptureValues,
  selection: CaptureSelection | null,
  text: string,
): NewAnnotation {
  const { sourceType, sourceId, sectionId, sourceContext } = values;
  return {
    verseReference: values.referenceLabel,
    verseText: selection?.text ?? values.fallbackText,
    text,
    labels: [...(text ? values.thoughtLabels : values.highlightLabels)],
    sourceType,
    sourceId,
    sectionId,
    ...(selection && {
      selectionStart: selection.start,
      selectionEnd: selection.end,
      selectionText: selection.text,
      selectionGranularity: selection.granularity,
    }),
    scriptureRef: null,
    sourceContext,
  };
}

export function buildEntryNoteCapture(
  { fallbackText, noteSourceLine: sourceLine }: EntryCaptureValues,
  selection: CaptureSelection | null,
  text: string,
): NoteCapture {
  const selectionText = selection?.text ?? null;
  return {
    title: buildLongFormLinkedNoteTitle(selectionText ?? fallbackText, text),
    blocks: buildLongFormLinkedNoteBlocks({ selectionText, sourceLine, text }),
  };
}

export function getSelectionLabel({ sentenceCount }: CaptureSelection): string {
  return sentenceCount > 1 ? `${sentenceCount} selected sentences` : "Selected sentence";
}
