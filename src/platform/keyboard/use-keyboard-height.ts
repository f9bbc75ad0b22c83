import { useSyncExternalStore } from "react";
import { addKeyboardListener, keyboardHeight } from "./keyboard";

/**
 * Pixels that the on-screen keyboard covers, 0 without one. It renders once for each change; what
 * shall glide with the keyboard follows `keyboardOffset`.
 */
export function useKeyboardHeight(): number {
  return useSyncExternalStore(subscribe, keyboardHeight);
}

function subscribe(listener: () => void): () => void {
  const stopShown = addKeyboardListener("keyboardDidShow", listener);
  const stopHidden = addKeyboardListener("keyboardDidHide", listener);
  return () => {
    stopShown();
    stopHidden();
  };
}
