import { useLayoutEffect } from "react";
import { useStore } from "zustand";
import {
  clearHostedEditorTitleReport,
  hostedEditorTitle$,
  reportHostedEditorTitle,
} from "./model/hosted-title";

interface HostedTitle {
  readonly noteId: string | null;
  /** The editor's host draws the header. */
  readonly enabled: boolean;
  readonly titleObscured: boolean;
}

/** For the editor. */
export function useHostedEditorTitleReport({ noteId, enabled, titleObscured }: HostedTitle): void {
  useLayoutEffect(() => {
    if (!enabled || !noteId) return;
    reportHostedEditorTitle(noteId, titleObscured);
    return () => clearHostedEditorTitleReport(noteId);
  }, [noteId, enabled, titleObscured]);
}

/** For its host. */
export function useHostedEditorTitleObscured(noteId: string | null): boolean {
  return useStore(hostedEditorTitle$, (title) => title?.noteId === noteId && title.titleObscured);
}
