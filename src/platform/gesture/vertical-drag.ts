import { cancelActivePress } from "../view/press-session";

interface VerticalDragListener {
  /** False leaves this touch alone. `target` is where the finger came down. */
  onStart(target: Element): boolean;
  /** Pixels down since the start. */
  onMove(distance: number): void;
  /** Pixels per second, downward. */
  onEnd(velocity: number): void;
}

/** Anything less is a press. */
const SLOP = 8;
/** Only the last moments before the finger lifts tell its speed. */
const SPEED_WINDOW_MS = 80;

interface Sample {
  readonly y: number;
  readonly time: number;
}

/**
 * Follows a finger or mouse up and down. The element needs `touch-action: none`, or the browser takes
 * the touch for a scroll.
 */
export function followVerticalDrag(
  element: HTMLElement,
  listener: VerticalDragListener,
): () => void {
  let pointer: { readonly id: number; readonly x: number; readonly y: number } | null = null;
  let origin: number | null = null;
  let samples: Sample[] = [];

  const onDown = (event: PointerEvent) => {
    if (pointer || !event.isPrimary || event.button !== 0) return;
    pointer = { id: event.pointerId, x: event.clientX, y: event.clientY };
    window.addEventListener("pointermove", onMove);
    window.addEventListener("pointerup", onUp);
    window.addEventListener("pointercancel", onUp);
  };
  const onMove = (event: PointerEvent) => {
    if (event.pointerId !== pointer?.id) return;
    if (origin === null) {
      const [x, y] = [Math.abs(event.clientX - pointer.x), Math.abs(event.clientY - pointer.y)];
      if (Math.max(x, y) <= SLOP) return;
      const target = event.target instanceof Element ? event.target : element;
      if (x > y || !listener.onStart(target)) {
        finish();
        return;
      }
      origin = event.clientY;
      cancelActivePress();
      if (element.isConnected) element.setPointerCapture(event.pointerId);
    }
    samples = samples.filter(({ time }) => event.timeStamp - time <= SPEED_WINDOW_MS);
    samples.push({ y: event.clientY, time: event.timeStamp });
    listener.onMove(event.clientY - origin);
  };
  const onUp = (event: PointerEvent) => {
    if (event.pointerId !== pointer?.id) return;
    const wasDragging = origin !== null;
    const velocity = event.type === "pointerup" ? speedOf(samples, event.timeStamp) : 0;
    finish();
    if (wasDragging) listener.onEnd(velocity);
  };
  const finish = () => {
    pointer = null;
    origin = null;
    samples = [];
    window.removeEventListener("pointermove", onMove);
    window.removeEventListener("pointerup", onUp);
    window.removeEventListener("pointercancel", onUp);
  };

  element.addEventListener("pointerdown", onDown);
  return () => {
    element.removeEventListener("pointerdown", onDown);
    finish();
  };
}

function speedOf(samples: readonly Sample[], now: number): number {
  const recent = samples.filter(({ time }) => now - time <= SPEED_WINDOW_MS);
  const [first, last] = [recent[0], recent.at(-1)];
  if (!first || !last || last.time === first.time) return 0;
  return ((last.y - first.y) / (last.time - first.time)) * 1000;
}
