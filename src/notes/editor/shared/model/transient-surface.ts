import type { DockConsultTab } from "../../../../ui/dock/types";

export interface ConsultPassage {
  readonly reference: string;
  readonly requestedTranslation: string;
}

/** At most one of these is open over a note. */
export type EditorTransientSurface =
  | { readonly kind: "closed" | "format" }
  | { readonly kind: "discover"; readonly initialQuery: string }
  | {
      readonly kind: "consult";
      readonly tab: DockConsultTab;
      readonly passage: ConsultPassage | null;
    };

export type EditorTransientSurfaceEvent =
  | { readonly type: "open-format" }
  | { readonly type: "open-discover"; readonly initialQuery: string }
  | { readonly type: "open-consult"; readonly tab: DockConsultTab }
  | { readonly type: "set-consult-passage"; readonly passage: ConsultPassage | null }
  | { readonly type: "close"; readonly surface?: EditorTransientSurface["kind"] };

export const CLOSED_EDITOR_TRANSIENT_SURFACE: EditorTransientSurface = { kind: "closed" };

export function reduceEditorTransientSurface(
  surface: EditorTransientSurface,
  event: EditorTransientSurfaceEvent,
): EditorTransientSurface {
  switch (event.type) {
    case "open-format":
      return surface.kind === "format" ? surface : { kind: "format" };
    case "open-discover":
      return { kind: "discover", initialQuery: event.initialQuery };
    case "open-consult": {
      const keepsPassage = event.tab === "passage" && surface.kind === "consult";
      return { kind: "consult", tab: event.tab, passage: keepsPassage ? surface.passage : null };
    }
    case "set-consult-passage":
      if (event.passage) return { kind: "consult", tab: "passage", passage: event.passage };
      return surface.kind === "consult" && surface.passage
        ? { ...surface, passage: null }
        : surface;
    case "close":
      return (event.surface ?? surface.kind) === surface.kind
        ? CLOSED_EDITOR_TRANSIENT_SURFACE
        : surface;
  }
}
