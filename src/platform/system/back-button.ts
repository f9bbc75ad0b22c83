/** True when the listener has dealt with the press. */
type BackListener = () => boolean;

const listeners: BackListener[] = [];
const watchers = new Set<() => void>();

/**
 * Offers every press of the phone's back button, newest listener first, before the router goes back.
 * Listen only while there is something to close. Returns its remover.
 */
export function addBackListener(listener: BackListener): () => void {
  // Wrapped, so that one function added twice is two listeners.
  const entry: BackListener = () => listener();
  listeners.push(entry);
  tellWatchers();
  return () => {
    const index = listeners.indexOf(entry);
    if (index < 0) return;
    listeners.splice(index, 1);
    tellWatchers();
  };
}

/** Whether somebody has dealt with the press. */
export function pressBack(): boolean {
  return [...listeners].reverse().some((listener) => listener());
}

export function hasBackListeners(): boolean {
  return listeners.length > 0;
}

/** For the router, which holds a place in the browser's history for the listeners. */
export function watchBackListeners(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

function tellWatchers(): void {
  for (const watcher of [...watchers]) watcher();
}
