import { isDrawn } from "../view/layout";
import { SHEET_ATTRIBUTE } from "./sheet-keyboard";

const openersOf = new WeakMap<Element, readonly Element[]>();

/**
 * What has the focus as a sheet opens. When it stands in a sheet itself, what had it before that one
 * follows: the first sheet may close as the second opens.
 */
export function findOpeners(): readonly Element[] {
  const focused = document.activeElement;
  if (!focused) return [];
  const sheet = focused.closest(`[${SHEET_ATTRIBUTE}]`);
  return [focused, ...((sheet && openersOf.get(sheet)) ?? [])];
}

export function rememberOpeners(sheet: Element, openers: readonly Element[]): void {
  openersOf.set(sheet, openers);
}

/** A hidden field may hold the keyboard up until the real one comes: it keeps its focus. */
function holdsKeyboard(element: Element | null): boolean {
  return element?.ariaHidden === "true";
}

export function moveFocusInto(sheet: HTMLElement): void {
  const focused = document.activeElement;
  if (!holdsKeyboard(focused) && !sheet.contains(focused)) sheet.focus({ preventScroll: true });
}

/** Once a sheet is gone. Nothing happens when the focus has gone elsewhere meanwhile. */
export function giveFocusBack(openers: readonly Element[]): void {
  const focused = document.activeElement;
  if (focused && focused !== document.body) return;
  // With the opener gone, keys shall at least scroll the page again.
  const opener = [...openers, ...document.querySelectorAll('[role="main"]')].find(
    (element) => isDrawn(element) && !holdsKeyboard(element),
  );
  if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
}
