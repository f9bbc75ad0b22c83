import type { ReactNode } from "react";
import type { Annotation } from "../contracts/annotation";
import type { Note } from "../contracts/note";
import { router } from "../platform/router/router";
import { getAnnotationHref, getNoteHref } from "../storage/links/app-links";
import { KeyboardRailPortal } from "../ui/sheets/keyboard-rails";
import { ContextCaptureComposer, type ContextCaptureComposerProps } from "./composer/composer";
import { ContextHistorySheet } from "./history/history-sheet";
import { HistoryLauncher } from "./history/launcher";
import type { ContextualHistory } from "./history/use-contextual-history";
import { type ReadingCaptureBannerSelection, ReadingCaptureRailBanners } from "./rail/banners";
import type { CaptureFeedback } from "./rail/use-rail-feedback";

interface ScreenCaptureRailProps
  extends Omit<ContextCaptureComposerProps, "bannerAccessory" | "historyLauncher"> {
  readonly portalId: string;
  readonly visible: boolean;
  readonly history: ContextualHistory;
  readonly anchorLabel: string;
  readonly feedback: CaptureFeedback | null;
  readonly selection?: ReadingCaptureBannerSelection | null | undefined;
}

/** The composer at the foot of a whole screen, with its banners and the history that it opens. */
export function ScreenCaptureRail(props: ScreenCaptureRailProps): ReactNode {
  const { portalId, visible, history, anchorLabel, feedback, selection, ...composer } = props;
  return (
    <>
      <KeyboardRailPortal id={portalId} active={visible && !history.historyVisible}>
        <ContextCaptureComposer
          {...composer}
          bottomPadding={composer.bottomPadding ?? 10}
          compact={composer.compact && !feedback}
          bannerAccessory={<ReadingCaptureRailBanners feedback={feedback} selection={selection} />}
          historyLauncher={
            <HistoryLauncher
              annotationCount={history.annotationCount}
              onPress={history.openHistory}
            />
          }
        />
      </KeyboardRailPortal>
      <ContextHistorySheet history={history} anchorLabel={anchorLabel} />
    </>
  );
}

/** Feedback that leads to the annotation, if that was found again. */
export function describeSavedAnnotation(message: string, annotation: Annotation | null) {
  return annotation ? withOpen(message, getAnnotationHref(annotation.id)) : message;
}

export function describeAddedNote(note: Note) {
  return withOpen(`Added to ${note.title}`, getNoteHref(note.id));
}

function withOpen(message: string, href: string) {
  return { message, action: { label: "Open", onPress: () => router.push(href) } };
}
