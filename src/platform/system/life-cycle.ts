type AppState = "active" | "background";

let state: AppState = "active";
const listeners = new Set<(state: AppState) => void>();

export function appState(): AppState {
  return state;
}

/** Returns its remover. */
export function onAppStateChange(listener: (state: AppState) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Resolves as the app is left, or at once in the background. A page that is closing gets no other turn. */
export function whenAppIsLeft(): Promise<void> {
  if (state === "background") return Promise.resolve();
  return new Promise((resolve) => {
    const stop = onAppStateChange(() => {
      stop();
      resolve();
    });
  });
}

/** Whenever the network is there again. Returns its remover. */
export function onBackOnline(listener: () => void): () => void {
  window.addEventListener("online", listener);
  return () => window.removeEventListener("online", listener);
}

/** For the browser's events, and for tests that send the app away. */
export function setAppState(next: AppState): void {
  if (next === state) return;
  state = next;
  for (const listener of [...listeners]) listener(next);
}

export function followPageVisibility(): void {
  const update = () => setAppState(document.visibilityState === "hidden" ? "background" : "active");
  document.addEventListener("visibilitychange", update);
  // A page that is being closed may send this alone: the last chance to store a draft.
  window.addEventListener("pagehide", () => setAppState("background"));
  window.addEventListener("pageshow", update);
  update();
}
