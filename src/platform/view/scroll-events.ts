import type { ScrollEvent, ScrollViewProps } from "./types";

type ScrollListeners = Pick<
  ScrollViewProps,
  "onScroll" | "onScrollBeginDrag" | "onScrollEndDrag" | "onMomentumScrollEnd"
>;

// For browsers that do not tell the end of a scroll.
const QUIET_MS = 150;

function readScroll(element: HTMLElement): ScrollEvent {
  return {
    x: element.scrollLeft,
    // Elastic scrolling reports places above the top.
    y: Math.max(0, element.scrollTop),
    width: element.clientWidth,
    height: element.clientHeight,
    contentWidth: element.scrollWidth,
    contentHeight: element.scrollHeight,
  };
}

/**
 * Tells a person's scrolling from the program's: it begins with the first movement under a finger or
 * a wheel, and ends when the content rests. Browsers send one scroll event per frame.
 */
export function followScroll(element: HTMLElement, listeners: () => ScrollListeners): () => void {
  const reportsEnd = "onscrollend" in element;
  let isTouching = false;
  let isDragging = false;
  let isPersons = false;
  let quietTimer: ReturnType<typeof setTimeout> | undefined;

  const beginDrag = () => {
    if (isDragging) return;
    isDragging = true;
    isPersons = true;
    listeners().onScrollBeginDrag?.(readScroll(element));
  };
  const endDrag = () => {
    if (!isDragging) return;
    isDragging = false;
    listeners().onScrollEndDrag?.(readScroll(element));
  };
  const rest = () => {
    if (isTouching) return;
    endDrag();
    if (!isPersons) return;
    isPersons = false;
    listeners().onMomentumScrollEnd?.(readScroll(element));
  };
  const onScroll = (event: Event) => {
    if (event.target !== element) return;
    if (isTouching) beginDrag();
    listeners().onScroll?.(readScroll(element));
    if (reportsEnd) return;
    clearTimeout(quietTimer);
    quietTimer = setTimeout(rest, QUIET_MS);
  };
  const onTouchStart = () => {
    isTouching = true;
  };
  const onTouchEnd = (event: TouchEvent) => {
    if (event.touches.length > 0) return;
    isTouching = false;
    endDrag();
  };
  const onWheel = (event: WheelEvent) => {
    if (!event.defaultPrevented && canMove(element, event)) beginDrag();
  };
  const onScrollEnd = (event: Event) => {
    if (event.target === element) rest();
  };

  const passive = { passive: true };
  element.addEventListener("scroll", onScroll, passive);
  element.addEventListener("scrollend", onScrollEnd, passive);
  element.addEventListener("touchstart", onTouchStart, passive);
  element.addEventListener("touchend", onTouchEnd, passive);
  element.addEventListener("touchcancel", onTouchEnd, passive);
  element.addEventListener("wheel", onWheel, passive);
  return () => {
    clearTimeout(quietTimer);
    element.removeEventListener("scroll", onScroll);
    element.removeEventListener("scrollend", onScrollEnd);
    element.removeEventListener("touchstart", onTouchStart);
    element.removeEventListener("touchend", onTouchEnd);
    element.removeEventListener("touchcancel", onTouchEnd);
    element.removeEventListener("wheel", onWheel);
  };
}

// A wheel at the end of the way moves nothing, and no end of a scroll would follow.
function canMove(element: HTMLElement, { deltaX, deltaY }: WheelEvent): boolean {
  const { scrollLeft, scrollTop, clientWidth, clientHeight, scrollWidth, scrollHeight } = element;
  if (deltaY < 0 && scrollTop > 0) return true;
  if (deltaY > 0 && scrollTop + clientHeight < scrollHeight - 1) return true;
  if (deltaX < 0 && scrollLeft > 0) return true;
  return deltaX > 0 && scrollLeft + clientWidth < scrollWidth - 1;
}
