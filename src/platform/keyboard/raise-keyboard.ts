import { focusedField } from "../view/field-focus";

// Longer than any sheet takes to bring its field.
const PATIENCE_MS = 1500;
/** Who types already is sure that one comes. */
const PATIENCE_WITH_WORDS_MS = 6000;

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
  const giveUpAfter = (delay: number) => setTimeout(() => stand.blur(), delay);
  let waiting = giveUpAfter(PATIENCE_MS);
  stand.addEventListener("input", () => {
    clearTimeout(waiting);
    waiting = giveUpAfter(PATIENCE_WITH_WORDS_MS);
  });
  stand.addEventListener("blur", () => {
    clearTimeout(waiting);
    stand.remove();
    if (stand.value !== "") typeIntoNextField(stand.value);
  });
}

/** Who is quicker than a sheet loses no letter. The sheet itself may have the focus first. */
function typeIntoNextField(text: string): void {
  const stop = () => document.removeEventListener("focusin", onFocus);
  const onFocus = () => {
    const field = focusedField();
    if (!field) return;
    stop();
    // Its caret is in place when this turn ends.
    queueMicrotask(() => {
      if (!document.execCommand("insertText", false, text)) pasteInto(field, text);
    });
  };
  document.addEventListener("focusin", onFocus);
  setTimeout(stop, PATIENCE_MS);
}

/** An editor with an edit context takes no commands. */
function pasteInto(field: Element, text: string): void {
  const clipboardData = new DataTransfer();
  clipboardData.setData("text/plain", text);
  field.dispatchEvent(
    new ClipboardEvent("paste", { clipboardData, bubbles: true, cancelable: true }),
  );
}

/** What was pressed, where a stand-in holds the keyboard for it; else what has the focus itself. */
export function findPressed(): Element | null {
  const focused = document.activeElement;
  return (focused && lenders.get(focused)) ?? focused;
}
