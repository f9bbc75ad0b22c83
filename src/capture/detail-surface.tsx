import type { ReactNode } from "react";
import type { AnnotationSourceContext, AnnotationSourceType } from "../contracts/annotation";
import type { ReadingAnchor } from "../core/references/reading-anchor";
import { createLocalAnnotation } from "../storage/annotations/annotation-writes";
import { useCapture } from "./composer/use-capture";
import { useContextualHistory } from "./history/use-contextual-history";
import {
  buildLongFormLinkedNoteBlocks,
  buildLongFormLinkedNoteTitle,
  buildScriptureLinkedNoteBlocks,
  buildScriptureLinkedNoteTitle,
} from "./model/note-builders";
import type { NoteCapture } from "./model/working-note";
import { useCaptureRailFeedback } from "./rail/use-rail-feedback";
import { describeAddedNote, describeSavedAnnotation, ScreenCaptureRail } from "./screen-rail";

interface ContextDetailCaptureSurfaceProps {
  readonly portalId: string;
  readonly testIDPrefix: string;
  readonly visible: boolean;
  readonly sourceType: AnnotationSourceType;
  readonly sourceId: string;
  /** What the annotation is about: a reference or a title. */
  readonly referenceLabel: string;
  readonly quoteText: string;
  readonly scriptureRef?: string | null | undefined;
  /** With it, a capture into a note mentions the passage. */
  readonly scriptureAnchor?: ReadingAnchor | null | undefined;
  readonly sourceContext: AnnotationSourceContext;
  readonly labels: readonly string[];
  /** Shown above the field, and written into notes. */
  readonly contextText: string;
  readonly contextNoun: string;
  readonly annotationPlaceholder: string;
  readonly backdropColor?: string | undefined;
  readonly bottomPadding?: number | undefined;
  readonly compact?: boolean | undefined;
  readonly onRequestExpanded?: (() => void) | undefined;
}

/** All that a screen needs to let a person write about what it shows, and look back on that. */
export function ContextDetailCaptureSurface(props: ContextDetailCaptureSurfaceProps): ReactNode {
  return <SourceSurface key={`${props.sourceType}:${props.sourceId}`} {...props} />;
}

function SourceSurface(props: ContextDetailCaptureSurfaceProps): ReactNode {
  const { visible, sourceType, sourceId, referenceLabel, contextNoun } = props;
  const capture = useCapture({ source: `${sourceType}:${sourceId}`, visible });
  const { feedback, showFeedback } = useCaptureRailFeedback();
  const history = useContextualHistory({
    anchor: visible ? { sourceType, sourceId, label: referenceLabel } : null,
  });

  const saveAnnotation = async (text: string) => {
    const annotation = await createLocalAnnotation({
      verseReference: referenceLabel,
      verseText: props.quoteText.trim() || referenceLabel,
      text,
      labels: [...props.labels],
      sourceType,
      sourceId,
      scriptureRef: props.scriptureRef ?? null,
      sourceContext: props.sourceContext,
    });
    showFeedback(describeSavedAnnotation("Saved", annotation));
  };
  const saveNote = async (text: string) => {
    const note = await capture.destination.saveToDestination(buildNoteCapture(props, text));
    showFeedback(describeAddedNote(note));
  };

  return (
    <ScreenCaptureRail
      portalId={props.portalId}
      visible={visible}
      history={history}
      anchorLabel={referenceLabel}
      feedback={feedback}
      capture={capture}
      testIDPrefix={props.testIDPrefix}
      contextText={props.contextText}
      contextNoun={contextNoun}
      annotationPlaceholder={props.annotationPlaceholder}
      inputAccessibilityLabel={`${contextNoun} capture input`}
      backdropColor={props.backdropColor}
      bottomPadding={props.bottomPadding}
      compact={props.compact}
      onRequestExpanded={props.onRequestExpanded}
      onSubmit={() => capture.save(capture.mode === "note" ? saveNote : saveAnnotation)}
    />
  );
}

function buildNoteCapture(source: ContextDetailCaptureSurfaceProps, text: string): NoteCapture {
  const { scriptureAnchor: anchor, contextText, quoteText } = source;
  if (anchor) {
    return {
      title: buildScriptureLinkedNoteTitle(anchor, text),
      blocks: buildScriptureLinkedNoteBlocks({ anchor, text, contextLine: contextText }),
    };
  }
  return {
    title: buildLongFormLinkedNoteTitle(quoteText, text),
    blocks: buildLongFormLinkedNoteBlocks({ selectionText: null, sourceLine: contextText, text }),
  };
}
