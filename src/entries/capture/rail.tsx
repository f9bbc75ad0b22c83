import type { ReactNode } from "react";
import { useCapture } from "../../capture/composer/use-capture";
import { useContextualHistory } from "../../capture/history/use-contextual-history";
import { useCaptureRailFeedback } from "../../capture/rail/use-rail-feedback";
import {
  describeAddedNote,
  describeSavedAnnotation,
  ScreenCaptureRail,
} from "../../capture/screen-rail";
import { AnnotationPreviewSheet } from "../../notes/annotations/preview-sheet";
import { useIsScreenFocused } from "../../platform/router/hooks";
import { createLocalAnnotation } from "../../storage/annotations/annotation-writes";
import { alertFailure } from "../../ui/common/alert-failure";
import { useCompactReading } from "../../ui/common/use-scroll-reading-mode";
import {
  buildEntryAnnotation,
  buildEntryNoteCapture,
  type EntryCaptureValues,
} from "./model/capture-records";
import type { EntryCapture } from "./use-entry-capture";
import { useSelectionBanner } from "./use-selection-banner";

interface EntryCaptureRailProps {
  readonly entry: EntryCapture;
  readonly values: EntryCaptureValues;
  /** By a sheet of the screen's own: the rail would lie above it. */
  readonly covered?: boolean | undefined;
}

/** The rail and the sheets of a screen whose sentences can be marked. */
export function EntryCaptureRail({ entry, values, covered }: EntryCaptureRailProps): ReactNode {
  const { text, previewed } = entry;
  const isFocused = useIsScreenFocused();
  const visible = isFocused && !covered && !text.isPreviewOpen && previewed === null;
  return (
    <>
      <Rail entry={entry} values={values} visible={visible} />
      {text.sheet}
      <AnnotationPreviewSheet
        annotation={previewed}
        visible={previewed !== null}
        onClose={entry.closePreview}
      />
    </>
  );
}

interface RailProps extends Omit<EntryCaptureRailProps, "covered"> {
  readonly visible: boolean;
}

/** It holds what is typed, so that a key draws nothing else. */
function Rail({ entry, values, visible }: RailProps): ReactNode {
  const { selection, readingMode } = entry;
  const { sourceType, sourceId, referenceLabel, testIDPrefix } = values;
  const capture = useCapture({ source: `${sourceType}:${sourceId}`, visible });
  const { feedback, showFeedback } = useCaptureRailFeedback();
  const history = useContextualHistory({
    anchor: { sourceType, sourceId, label: referenceLabel },
    residentAnnotations: entry.annotations,
  });
  const isAtWork = capture.engaged || feedback !== null || selection !== null;
  const compact = useCompactReading(readingMode, isAtWork);

  /** After a failure the selection and the text are still there. */
  const run = (failureTitle: string, write: () => Promise<void>) =>
    void capture
      .whileBusy(async () => {
        await write();
        entry.clearSelection(selection);
      })
      .catch(alertFailure(failureTitle));
  const annotate = async (text: string, message: string) => {
    const annotation = await createLocalAnnotation(buildEntryAnnotation(values, selection, text));
    if (annotation) entry.addAnnotation(annotation);
    showFeedback(describeSavedAnnotation(message, annotation));
  };
  const addToNote = async (text: string) => {
    const content = buildEntryNoteCapture(values, selection, text);
    showFeedback(describeAddedNote(await capture.destination.saveToDestination(content)));
  };
  const banner = useSelectionBanner(entry, capture, {
    visible: visible && !history.historyVisible,
    onHighlight: () => run("Could not save highlight", () => annotate("", "Highlighted")),
  });
  const submit = () => {
    const { value, clearSent } = capture.controller;
    const isNote = capture.mode === "note";
    run(isNote ? "Could not add to note" : "Could not save annotation", async () => {
      await (isNote ? addToNote(value.trim()) : annotate(value.trim(), "Saved"));
      clearSent(value);
    });
  };

  return (
    <ScreenCaptureRail
      allowsBlankNote
      portalId={values.portalId}
      visible={visible}
      capture={capture}
      history={history}
      anchorLabel={referenceLabel}
      feedback={feedback}
      selection={banner}
      testIDPrefix={testIDPrefix}
      testIDs={{ rail: `${testIDPrefix}-capture-rail` }}
      contextText={values.contextText}
      contextNoun={values.contextNoun}
      annotationPlaceholder={values.placeholder}
      inputAccessibilityLabel={values.inputLabel}
      compact={compact}
      onRequestExpanded={readingMode.expand}
      onSubmit={submit}
    />
  );
}
