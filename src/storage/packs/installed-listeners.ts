type Listener = () => Promise<void> | void;

const listeners = {
  study: new Set<Listener>(),
  map: new Set<Listener>(),
};

/**
 * For those who keep something made from a pack: the search index, the caches of the map. They stand
 * above this folder, so the app hands them down at start. Called in the order of their registration;
 * returns how to leave.
 */
export function onContentPackInstalled(kind: "study" | "map", listener: Listener): () => void {
  listeners[kind].add(listener);
  return () => void listeners[kind].delete(listener);
}

export async function announceInstalledPack(kind: "study" | "map"): Promise<void> {
  // All begin in this turn: views that already heard of the new pack must find no old caches.
  await Promise.all([...listeners[kind]].map(async (listener) => listener()));
}
