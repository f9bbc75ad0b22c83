const listeners: { readonly close: () => void }[] = [];

/**
 * Gives Escape to the newest listener alone, wherever the focus is. Listen only while there is
 * something to close. Returns its remover.
 */
export function addEscapeListener(close: () => void): () => void {
  const entry = { close };
  if (listeners.length === 0) window.addEventListener("keydown", onKeyDown);
  listeners.push(entry);
  return () => {
    if (listeners.includes(entry)) listeners.splice(listeners.indexOf(entry), 1);
    if (listeners.length === 0) window.removeEventListener("keydown", onKeyDown);
  };
}

function onKeyDown(event: KeyboardEvent): void {
  // A menu or an input method may have had its own use for the key.
  if (event.key !== "Escape" || event.defaultPrevented || event.isComposing) return;
  event.preventDefault();
  listeners.at(-1)?.close();
}
