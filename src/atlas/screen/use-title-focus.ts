import { type RefObject, useEffect, useRef } from "react";
import { onNextFrame } from "../../platform/system/schedule";
import type { ViewHandle } from "../../platform/view/types";
import { catchLostFocus } from "../../platform/view/view-focus";

/**
 * Whatever was pressed to get here has gone with the page it stood on, and the focus with it. The
 * result is the `viewRef` of what heads the new page.
 */
export function useTitleFocus(pageKey: string): RefObject<ViewHandle | null> {
  const title = useRef<ViewHandle>(null);
  const shown = useRef(pageKey);
  useEffect(() => {
    if (shown.current === pageKey) return;
    shown.current = pageKey;
    // A sheet that opens can take the focus from its first frame.
    return onNextFrame(() => catchLostFocus(title.current));
  }, [pageKey]);
  return title;
}
