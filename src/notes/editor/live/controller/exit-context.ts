import type { ExitContext } from "../../shared/frame/exit-log";
import type { EditorSurface } from "../../shared/surface";
import type { EditorBody } from "./body";
import type { EditorPreviews } from "./previews";

export function readExitContext(owners: {
  readonly body: EditorBody;
  readonly surface: EditorSurface;
  readonly previews: EditorPreviews;
}): ExitContext {
  const { activeBlock, selection } = owners.body.getPlace();
  const cards = Object.entries(owners.previews.cards.state$.getState().openReferencesByBlock);
  return {
    activeBlockId: activeBlock?.id ?? null,
    selection,
    openReferences: cards.flatMap(([blockId, entries]) =>
      entries.map((entry) => `${blockId}:${entry.reference}:${entry.requestedTranslation}`),
    ),
    selectedPassage: owners.surface.getPassage()?.reference ?? null,
    discoverSheetVisible: owners.surface.isOpen("discover"),
  };
}
