import { useCallback } from "react";
import { useScreenFocusEffect } from "../../platform/router/hooks";
import { ScripturePassagePreviewSheet } from "../../study/passage/preview-sheet";
import { usePassagePreviewState } from "../../study/passage/use-passage-preview-state";

/** The passage that an entry previews, with the `sheet` to draw. Leaving the screen closes it. */
export function useEntryPassagePreview() {
  const { passagePreview, setPassagePreview, openReference, closePassagePreview } =
    usePassagePreviewState();
  useScreenFocusEffect(useCallback(() => closePassagePreview, [closePassagePreview]));
  const isOpen = passagePreview !== null;
  const sheet = (
    <ScripturePassagePreviewSheet
      preview={passagePreview}
      visible={isOpen}
      onClose={closePassagePreview}
    />
  );
  return { isOpen, openReference, openPassage: setPassagePreview, sheet };
}
