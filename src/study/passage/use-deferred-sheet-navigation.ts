import { useRef } from "react";
import { router } from "../../platform/router/router";

type SheetExitMethod = "push" | "dismissTo";

/** Lets a sheet close before the screen that it leads to opens. */
export function useDeferredSheetNavigation(reset: () => void) {
  const queued = useRef<{ readonly href: string; readonly method: SheetExitMethod } | null>(null);
  return {
    queueNavigation(href: string, method: SheetExitMethod = "push"): void {
      queued.current = { href, method };
    },
    /** For the sheet's `onDismiss`. */
    handleDismiss(): void {
      const navigation = queued.current;
      queued.current = null;
      reset();
      if (navigation) router[navigation.method](navigation.href);
    },
  };
}
