import type { FocusEvent } from "react";
import { scrollBehavior } from "./snapping";
import type { ViewHandle } from "./types";

const TOP_CLEARANCE = 8;

/**
 * Scrolls a view out from under whatever covers the foot of the window, as far as its beginning stays
 * in sight. Unlike `scrollIntoView`, it never pans a page whose keyboard is up.
 */
export function revealAbove({ element }: ViewHandle, coveredHeight: number): void {
  const scroller = element.closest(".scroll");
  if (!scroller) return;
  const { top, bottom } = element.getBoundingClientRect();
  const hidden = bottom - (window.innerHeight - coveredHeight);
  const room = top - scroller.getBoundingClientRect().top - TOP_CLEARANCE;
  const distance = Math.min(hidden, room);
  if (distance > 0) scroller.scrollBy({ top: distance, behavior: scrollBehavior(true) });
}

/** Before content above a view goes away. The result, run afterwards, scrolls it back to where it stood. */
export function notePlace({ element }: ViewHandle): () => void {
  const { top } = element.getBoundingClientRect();
  return () => element.closest(".scroll")?.scrollBy(0, element.getBoundingClientRect().top - top);
}

/** For a sideways scroller's `onFocus`: browsers leave a control where it is while a sliver of it shows. */
export function revealFocused({ target }: FocusEvent<HTMLElement>): void {
  // Not for a press, whose control would slide from under the mouse.
  if (target.matches(":focus-visible"))
    target.scrollIntoView({ block: "nearest", inline: "nearest" });
}
