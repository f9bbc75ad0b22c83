import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
import { useStore } from "zustand";
import type { StoreApi } from "zustand/vanilla";
import { ContextCaptureComposer } from "../../capture/composer/composer";
import { useCapture } from "../../capture/composer/use-capture";
import { ContextHistorySheet } from "../../capture/history/history-sheet";
import { HistoryLauncher } from "../../capture/history/launcher";
import { useContextualHistory } from "../../capture/history/use-contextual-history";
import {
  buildScriptureLinkedNoteBlocks,
  buildScriptureLinkedNoteTitle,
} from "../../capture/model/note-builders";
import { afterDelay } from "../../platform/system/schedule";
import { createLocalAnnotation } from "../../storage/annotations/annotation-writes";
import { buildAnnotationSourceContextFromDetailItem } from "../../storage/display/source-context";
import { type ScrollReadingMode, useCompactReading } from "../../ui/common/use-scroll-reading-mode";
import type { DetailAnchor, ItemRoute } from "../model/route";
import type { DetailShowing } from "../model/showing";
import {
  formatFromLine,
  getDetailCaptureContextLine,
  getDetailCapturePlaceholder,
  getRouteContextLabel,
} from "../model/titles";

/** Carries the footer from where its state lives to where it stands, past the page. */
export type FooterOutlet = StoreApi<{ readonly footer: ReactNode }>;

interface DetailCaptureProps {
  readonly showing: DetailShowing;
  readonly anchor: DetailAnchor;
  /** Null while there is nothing to write on. What was typed waits meanwhile. */
  readonly route: ItemRoute | null;
  readonly readingMode: ScrollReadingMode;
  readonly backdropColor: string;
  readonly outlet$: FooterOutlet;
}

const INPUT_HEIGHTS = { minHeight: 44, maxHeight: 108 };
const SAVED_TOAST_MS = 1500;

/** Writing on the page in view. It lives as long as a showing, and a key draws nothing but this. */
export function DetailCapture(props: DetailCaptureProps): ReactNode {
  const { showing, anchor, route, readingMode, outlet$ } = props;
  const capture = useCapture({
    source: route && `${anchor.reference}:${route.key}`,
    visible: route !== null,
    heights: INPUT_HEIGHTS,
  });
  const history = useContextualHistory({
    anchor: route && { sourceType: "scripture", sourceId: route.key, label: anchor.reference },
  });
  const [isSaved, setSaved] = useState(false);
  useEffect(
    () => (isSaved ? afterDelay(SAVED_TOAST_MS, () => setSaved(false)) : undefined),
    [isSaved],
  );
  const compact = useCompactReading(readingMode, capture.engaged || isSaved);

  // A rail lies above every sheet, the history's too.
  const shownRoute = history.historyVisible ? null : route;
  const { focused, setFocused } = capture.controller;
  // A field that is taken away tells nobody that it lost the focus.
  if (focused && !shownRoute) setFocused(false);
  useLayoutEffect(() => showing.state$.setState({ isWriting: focused }), [showing, focused]);

  const submit = (page: ItemRoute) =>
    capture.save(async (text) => {
      if (capture.mode === "note")
        await capture.destination.saveToDestination(buildNote(anchor, page, text));
      else await saveAnnotation(anchor, page, text);
      setSaved(true);
    });
  const footer = shownRoute && (
    <ContextCaptureComposer
      capture={capture}
      testIDPrefix="scripture-detail-sheet"
      contextText={getDetailCaptureContextLine(anchor, shownRoute)}
      contextNoun={getRouteContextLabel(shownRoute).toLowerCase()}
      annotationPlaceholder={getDetailCapturePlaceholder(shownRoute)}
      backdropColor={props.backdropColor}
      compact={compact}
      savedToast={isSaved}
      historyLauncher={
        <HistoryLauncher annotationCount={history.annotationCount} onPress={history.openHistory} />
      }
      onRequestExpanded={readingMode.expand}
      onSubmit={() => submit(shownRoute)}
    />
  );
  useLayoutEffect(() => outlet$.setState({ footer }));
  useLayoutEffect(() => () => outlet$.setState({ footer: null }), [outlet$]);
  return <ContextHistorySheet history={history} anchorLabel={anchor.reference} />;
}

export function DetailSheetCaptureFooter({
  outlet$,
}: {
  readonly outlet$: FooterOutlet;
}): ReactNode {
  return useStore(outlet$).footer;
}

function saveAnnotation(
  { reference, text: verseText }: DetailAnchor,
  { key, item }: ItemRoute,
  text: string,
) {
  return createLocalAnnotation({
    verseReference: reference,
    scriptureRef: reference,
    verseText,
    text,
    labels: ["scripture"],
    sourceType: "scripture",
    sourceId: key,
    sourceContext: buildAnnotationSourceContextFromDetailItem(item),
  });
}

function buildNote({ reference }: DetailAnchor, route: ItemRoute, text: string) {
  const anchor = { kind: "verse", reference } as const;
  return {
    title: buildScriptureLinkedNoteTitle(anchor, text),
    blocks: buildScriptureLinkedNoteBlocks({ anchor, text, contextLine: formatFromLine(route) }),
  };
}
