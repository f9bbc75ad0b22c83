import type { ReactNode } from "react";
import { KeyboardRailPortal } from "../ui/sheets/keyboard-rails";
import { ContextCaptureComposer, type ContextCaptureComposerProps } from "./composer/composer";
import { ContextHistorySheet } from "./history/history-sheet";
import { HistoryLauncher } from "./history/launcher";
import { type ReadingCaptureBannerSelection, ReadingCaptureRailBanners } from "./rail/banners";

interface ScreenCaptureRailProps
  extends Omit<ContextCaptureComposerProps, "bannerAccessory" | "historyLauncher"> {
  readonly portalId: string;
  readonly visible: boolean;
  readonly anchorLabel: string;
  readonly selection?: ReadingCaptureBannerSelection | null | undefined;
}

/** The composer at the foot of a whole screen, with its banners and the history that it opens. */
export function ScreenCaptureRail(props: ScreenCaptureRailProps): ReactNode {
  const { portalId, visible, anchorLabel, selection, ...composer } = props;
  const { history, feedback } = composer.capture;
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
