/** The old worker ends its open requests first, and one of them may hang. */
const PATIENCE_MS = 3000;

/**
 * A reload alone never leaves a release: the old page lives until the new one has come, so the
 * browser never sees the last window close. Resolves when the next page will be of the newest release.
 */
export async function activateWaitingRelease(): Promise<void> {
  if (!("serviceWorker" in navigator)) return;
  const waiting = (await navigator.serviceWorker.getRegistration())?.waiting;
  if (!waiting) return;
  await new Promise((resolve) => {
    waiting.addEventListener("statechange", resolve, { once: true });
    setTimeout(resolve, PATIENCE_MS);
    waiting.postMessage("stop-waiting");
  });
}
