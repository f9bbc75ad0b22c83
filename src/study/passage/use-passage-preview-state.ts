import { useCallback, useState } from "react";
import { parseScriptureReference } from "../../core/references";
import type { PassagePreview } from "./model/passage-preview";

/** Holds the passage that a screen previews. Its functions stay the same. */
export function usePassagePreviewState() {
  const [passagePreview, setPassagePreview] = useState<PassagePreview | null>(null);
  const openReference = useCallback((text: string) => {
    const range = parseScriptureReference(text);
    if (range) setPassagePreview({ reference: range.reference });
  }, []);
  const closePassagePreview = useCallback(() => setPassagePreview(null), []);
  return { passagePreview, setPassagePreview, openReference, closePassagePreview };
}
