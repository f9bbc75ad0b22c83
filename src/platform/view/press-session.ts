const LONG_PRESS_MS = 500;
/** Pixels that a finger may stray and still rest on its place. */
const STRAY = 10;

export interface PressCallbacks {
  readonly onPressIn?: (() => void) | undefined;
  readonly onPressOut?: () => void;
  readonly onLongPress: (() => void) | undefined;
}

type PointerPlace = Pick<PointerEvent, "clientX" | "clientY">;

let active: PressSession | null = null;

/**
 * Ends the press under way and drops its click. A drag calls it once it has become one, or letting
 * go over a button would press it.
 */
export function cancelActivePress(): void {
  active?.cancel();
}

/** Runs once the press under way has been let go, or at once without one. Returns its canceller. */
export function afterActivePress(work: () => void): () => void {
  const waiting = new AbortController();
  if (active) window.addEventListener("pointerup", work, { once: true, signal: waiting.signal });
  else work();
  return () => waiting.abort();
}

/** One pressable's way from pointer down to click. */
export class PressSession {
  private callbacks: PressCallbacks | null = null;
  private longPressTimer: ReturnType<typeof setTimeout> | undefined;
  private mayClick = false;
  /** Where the pointer really was: browsers move the click of a finger onto what it has just missed. */
  place: PointerPlace = { clientX: 0, clientY: 0 };

  begin(callbacks: PressCallbacks, { clientX, clientY }: PointerPlace): void {
    this.end();
    this.callbacks = callbacks;
    this.mayClick = true;
    active = this;
    // On the window: a mouse may be let go anywhere, and a scroll cancels the pointer.
    window.addEventListener("pointerup", this.end, true);
    window.addEventListener("pointercancel", this.cancel, true);
    this.place = { clientX, clientY };
    const { onLongPress } = callbacks;
    if (onLongPress) {
      window.addEventListener("pointermove", this.notice, true);
      this.longPressTimer = setTimeout(() => {
        this.mayClick = false;
        onLongPress();
      }, LONG_PRESS_MS);
    }
    callbacks.onPressIn?.();
  }

  get isActive(): boolean {
    return this.callbacks !== null;
  }

  /** Whether the click that has come belongs to a press that began here and was not used up. */
  takeClick(): boolean {
    const taken = this.mayClick;
    this.mayClick = false;
    return taken;
  }

  /** Whoever drags or selects does not hold the place pressed. */
  private readonly notice = ({ clientX, clientY }: PointerPlace): void => {
    const { place } = this;
    if (Math.hypot(clientX - place.clientX, clientY - place.clientY) > STRAY) this.stopLongPress();
  };

  private stopLongPress(): void {
    clearTimeout(this.longPressTimer);
    window.removeEventListener("pointermove", this.notice, true);
  }

  readonly cancel = (): void => {
    this.mayClick = false;
    this.end();
  };

  readonly end = (): void => {
    const { callbacks } = this;
    if (!callbacks) return;
    this.callbacks = null;
    if (active === this) active = null;
    this.stopLongPress();
    window.removeEventListener("pointerup", this.end, true);
    window.removeEventListener("pointercancel", this.cancel, true);
    callbacks.onPressOut?.();
  };
}
