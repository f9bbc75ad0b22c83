import { type ReactNode, useCallback, useMemo } from "react";
import { useStore } from "zustand";
import { useScreenFocusEffect } from "../../platform/router/hooks";
import type { SurfacePhase } from "../../search/model/surface-state";
import { ScriptureCommandOverlay } from "../../search/sheet/overlay";
import { setDockFace, setDockYielded } from "../../ui/dock/dock-store";
import { createCommandAnchor } from "../model/anchors";
import type { ChapterViewProps } from "../model/chapter-actions";
import { useAttention, useOverviewPresence } from "./use-attention";

const YIELD_CLAIM = "bible-command-surface";

/** The sheet for searching and for writing, which takes the dock's place while it is open. */
export function ChapterCommands({ visit, actions }: ChapterViewProps): ReactNode {
  const { page, reader$, handOffs } = visit;
  const { book, chapter, path } = page.place;
  const attention = useAttention(visit);
  const anchor = useMemo(() => createCommandAnchor(page, attention), [page, attention]);
  const overviews = useOverviewPresence(page);
  const composeRequest = useStore(handOffs.state$, (state) => state.composeRequest);
  const openSearchRequestId = useStore(reader$, (state) => state.openSearchRequestId);
  const isOpen = useStore(reader$, (state) => state.overlayPhase !== "closed");
  const isCovered = useStore(reader$, (state) => state.isOverviewOpen || state.isPickerOpen);
  const setPhase = useCallback(
    (overlayPhase: SurfacePhase) => reader$.setState({ overlayPhase }),
    [reader$],
  );

  useScreenFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      setDockFace(path, "bench");
      setDockYielded(true, YIELD_CLAIM);
      return () => setDockYielded(false, YIELD_CLAIM);
    }, [isOpen, path]),
  );

  return (
    <ScriptureCommandOverlay
      hasChapterStudy={overviews.hasChapterStudy}
      hasBookOverview={overviews.hasBookOverview}
      anchor={anchor}
      book={book}
      chapter={chapter}
      composeRequest={composeRequest}
      openSearchRequestId={openSearchRequestId}
      isScreenFocused={!isCovered}
      onBrowseBook={actions.browseBook}
      onBrowseLibrary={actions.browseLibrary}
      onCaptureSaved={actions.captureSaved}
      onComposeRequestHandled={handOffs.composeRequestHandled}
      onNavigatePassage={actions.openPassage}
      onOpenBookOverview={actions.openStudy}
      onOpenChapterStudy={actions.openStudy}
      onPhaseChange={setPhase}
    />
  );
}
