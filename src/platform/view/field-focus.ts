import type { SyntheticEvent } from "react";

const FIELDS = "input, textarea, select, [contenteditable]:not([contenteditable='false'])";

/** The field that text goes to now, if any. */
export function focusedField(): HTMLElement | null {
  const element = document.activeElement;
  return element instanceof HTMLElement && element.matches(FIELDS) ? element : null;
}

export function isInField(target: EventTarget | null): boolean {
  return target instanceof Element && target.closest(FIELDS) !== null;
}

/** For `mousedown`: a press beside a field would take its focus, and the keyboard with it. */
export function keepFieldFocus(event: SyntheticEvent<HTMLElement>): void {
  if (!isInField(event.target) && focusedField()) event.preventDefault();
}
