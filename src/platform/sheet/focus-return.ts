/** A hidden field may hold the keyboard up until the real one comes: it keeps its focus. */
function holdsKeyboard(element: Element | null): boolean {
  return element?.ariaHidden === "true";
}

export function moveFocusInto(sheet: HTMLElement): void {
  const focused = document.activeElement;
  if (!holdsKeyboard(focused) && !sheet.contains(focused)) sheet.focus({ preventScroll: true });
}

/** Once a sheet is gone. Nothing happens when the focus has gone elsewhere meanwhile. */
export function giveFocusBack(opener: Element | null): void {
  const focused = document.activeElement;
  if (focused && focused !== document.body) return;
  if (!(opener instanceof HTMLElement) || !opener.isConnected || holdsKeyboard(opener)) return;
  opener.focus({ preventScroll: true });
}
