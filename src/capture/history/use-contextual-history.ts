import { useCallback, useEffect, useRef, useState } from "react";
import type { Annotation } from "../../contracts/annotation";
import { listAnnotationsForSource } from "../../storage/annotations/annotation-reads";
import { dismissKeyboardCompletely } from "../../ui/common/dismiss-keyboard";
import { useLibraryRevision, useRead } from "../../ui/common/use-read";
import type { CaptureSourceAnchor } from "../model/history";

interface ContextualHistoryOptions {
  /** Null while there is nothing to capture from. */
  readonly anchor: CaptureSourceAnchor | null;
  /** From a screen that holds the source's annotations anyway: nothing is read then. */
  readonly residentAnnotations?: readonly Annotation[] | undefined;
}

export interface ContextualHistory {
  readonly annotations: readonly Annotation[];
  readonly annotationCount: number;
  readonly loading: boolean;
  /** The rail makes way meanwhile. */
  readonly historyVisible: boolean;
  readonly openHistory: () => void;
  readonly closeHistory: () => void;
}

const NONE: readonly Annotation[] = [];

/** What was written about one source. It follows the library, so a save need not be reported. */
export function useContextualHistory(options: ContextualHistoryOptions): ContextualHistory {
  const { anchor, residentAnnotations } = options;
  const { sourceType, sourceId } = anchor ?? {};
  const isResident = residentAnnotations !== undefined;
  const readAnnotations = useCallback(
    () => (!sourceType || isResident ? NONE : listAnnotationsForSource(sourceType, sourceId)),
    [sourceType, sourceId, isResident],
  );
  const read = useRead<readonly Annotation[]>(readAnnotations, useLibraryRevision());
  const annotations =
    (anchor && residentAnnotations) ?? (read.kind === "ready" ? read.value : NONE);
  return {
    annotations,
    annotationCount: annotations.length,
    loading: read.kind === "loading",
    ...useHistoryVisibility(`${sourceType}:${sourceId}`),
  };
}

/** Opens once the keyboard has gone, and closes when the source changes. */
export function useHistoryVisibility(
  sourceKey: string,
): Pick<ContextualHistory, "historyVisible" | "openHistory" | "closeHistory"> {
  const [historyVisible, setVisible] = useState(false);
  const lastWish = useRef(0);
  const closeHistory = useCallback(() => {
    lastWish.current += 1;
    setVisible(false);
  }, []);
  const openHistory = useCallback(() => {
    lastWish.current += 1;
    const wish = lastWish.current;
    void dismissKeyboardCompletely().then(() => wish === lastWish.current && setVisible(true));
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: leaving a source is the occasion.
  useEffect(() => closeHistory, [sourceKey, closeHistory]);
  return { historyVisible, openHistory, closeHistory };
}
