import { createStore } from "zustand/vanilla";

export interface HostedEditorTitleReport {
  readonly noteId: string;
  /** The editor's own title has scrolled out of view, so its host shows one. */
  readonly titleObscured: boolean;
}

export const hostedEditorTitle$ = createStore<HostedEditorTitleReport | null>(() => null);

export function getHostedEditorTitleReport(): HostedEditorTitleReport | null {
  return hostedEditorTitle$.getState();
}

export function reportHostedEditorTitle(noteId: string, titleObscured: boolean): void {
  const known = getHostedEditorTitleReport();
  if (known?.noteId !== noteId || known.titleObscured !== titleObscured)
    hostedEditorTitle$.setState({ noteId, titleObscured }, true);
}

export function clearHostedEditorTitleReport(noteId: string): void {
  if (getHostedEditorTitleReport()?.noteId === noteId) hostedEditorTitle$.setState(null, true);
}
