import { isPressClaimed } from "./press-claim";
import type { ViewHandle } from "./types";

/** Hears of each press outside the view that no control has taken. Returns its remover. */
export function addIdlePressListener(view: ViewHandle, listener: () => void): () => void {
  // On the document, where a press comes after all that React draws has had it.
  const onClick = (event: MouseEvent) => {
    const isWithin = event.target instanceof Node && view.element.contains(event.target);
    if (!isWithin && !isPressClaimed({ nativeEvent: event })) listener();
  };
  document.addEventListener("click", onClick);
  return () => document.removeEventListener("click", onClick);
}
