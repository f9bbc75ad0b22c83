import { useCallback, useMemo } from "react";
import { useScreenFocusEffect } from "../platform/router/hooks";
import { router } from "../platform/router/router";
import { ScripturePassagePreviewSheet } from "../study/passage/preview-sheet";
import { usePassagePreviewState } from "../study/passage/use-passage-preview-state";
import type { RichLinks } from "../ui/rich-text/inline-tokens";
import { followInlineResource } from "./resource-navigation";

export type TextLinks = ReturnType<typeof useTextLinks>;

/**
 * Where the links of a study text lead: Scripture into a preview, whose `sheet` the caller draws, and
 * an article or a theme to its screen. Leaving the screen closes the preview.
 */
export function useTextLinks() {
  const { passagePreview, setPassagePreview, openReference, closePassagePreview } =
    usePassagePreviewState();
  useScreenFocusEffect(useCallback(() => closePassagePreview, [closePassagePreview]));
  const links = useMemo(
    (): RichLinks => ({
      onPressReference: openReference,
      onPressResourceReference: (reference) =>
        followInlineResource(reference, ({ href }) => router.push(href)),
    }),
    [openReference],
  );
  const isPreviewOpen = passagePreview !== null;
  const sheet = (
    <ScripturePassagePreviewSheet
      preview={passagePreview}
      visible={isPreviewOpen}
      onClose={closePassagePreview}
    />
  );
  return { links, sheet, isPreviewOpen, openPassage: setPassagePreview, closePassagePreview };
}
