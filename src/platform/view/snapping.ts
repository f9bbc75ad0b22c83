import { prefersReducedMotion } from "../motion/reduce-motion";

/** Browsers glide even where less motion is asked for. */
export function scrollBehavior(animated: boolean): ScrollBehavior {
  return animated && !prefersReducedMotion() ? "smooth" : "instant";
}

/** The views that a scroller snaps to: the children of its content box. */
export function snapItems(scroller: HTMLElement): HTMLElement[] {
  const children = scroller.firstElementChild?.children ?? [];
  return [...children].filter((child) => child instanceof HTMLElement);
}

/** Where the scroller rests for each of them; none when it does not snap. Reads the layout. */
export function readStops(scroller: HTMLElement): number[] {
  if (!scroller.dataset.snap) return [];
  const items = snapItems(scroller);
  const { clientWidth, scrollWidth } = scroller;
  const inset = items[0]?.offsetLeft ?? 0;
  return items.map(({ offsetLeft, offsetWidth }) => {
    const lead = scroller.dataset.snap === "center" ? (clientWidth - offsetWidth) / 2 : inset;
    return Math.max(0, Math.min(offsetLeft - lead, scrollWidth - clientWidth));
  });
}

export function scrollToStop(scroller: HTMLElement, index: number, animated = true): void {
  const stops = readStops(scroller);
  const left = stops[Math.max(0, Math.min(index, stops.length - 1))];
  if (left !== undefined) scroller.scrollTo({ left, behavior: scrollBehavior(animated) });
}
