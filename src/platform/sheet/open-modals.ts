import { addBackListener } from "../system/back-button";

export type CloseKey = "back" | "escape";
type Close = (key: CloseKey) => void;

const open: Close[] = [];

/**
 * Lets Escape and the phone's back button close the newest modal sheet, wherever the focus is: a bar
 * that belongs to the sheet stands outside it. Returns the end of it.
 */
export function addOpenModal(close: Close): () => void {
  if (open.length === 0) window.addEventListener("keydown", onKeyDown);
  open.push(close);
  const stopBack = addBackListener(() => {
    close("back");
    return true;
  });
  return () => {
    stopBack();
    open.splice(open.indexOf(close), 1);
    if (open.length === 0) window.removeEventListener("keydown", onKeyDown);
  };
}

/** Whether a modal sheet, by its way of closing, lies over all others. */
export function isNewestModal(close: Close): boolean {
  return open.at(-1) === close;
}

function onKeyDown(event: KeyboardEvent): void {
  // A menu or an input method may have had its own use for the key.
  if (event.key !== "Escape" || event.defaultPrevented || event.isComposing) return;
  event.preventDefault();
  open.at(-1)?.("escape");
}
