import { focusedField } from "../view/field-focus";

// Longer than any sheet takes to bring its field.
const PATIENCE_MS = 1500;

const lenders = new WeakMap<Element, Element>();

/**
 * Call it within a tap when the field that shall get the focus will only exist later. Phones raise
 * the keyboard for a focus that is set inside the tap itself; it then stays up when the focus moves
 * on to the real field.
 */
export function raiseKeyboard(): void {
  if (focusedField()) return;
  const stand = document.createElement("input");
  stand.tabIndex = -1;
  stand.ariaHidden = "true";
  // Large enough that no browser zooms in on it.
  stand.style.cssText =
    "position:fixed;top:0;left:0;width:1px;height:1px;padding:0;border:0;opacity:0;font-size:16px";
  if (document.activeElement) lenders.set(stand, document.activeElement);
  document.body.append(stand);
  stand.focus({ preventScroll: true });
  const giveUp = setTimeout(() => stand.blur(), PATIENCE_MS);
  stand.addEventListener("blur", () => {
    clearTimeout(giveUp);
    stand.remove();
  });
}

/** What was pressed, where a stand-in holds the keyboard for it; else what has the focus itself. */
export function findPressed(): Element | null {
  const focused = document.activeElement;
  return (focused && lenders.get(focused)) ?? focused;
}
