const RELOADED_KEY = "selvandrine:reloaded-for-isolation";

/**
 * Makes the app open offline. On a host that sends no isolation headers the worker adds them, which
 * takes effect after one reload; resolves to false when that reload is under way.
 */
export async function keepAppOffline(development: boolean): Promise<boolean> {
  if (development || !("serviceWorker" in navigator)) return true;
  const registration = navigator.serviceWorker
    .register("/service-worker.js")
    .catch((error: unknown) => {
      console.warn("The app will not open offline:", error);
      return null;
    });
  // The usual start does not wait for the worker.
  if (window.crossOriginIsolated) return true;
  const found = await registration;
  // Where there is no worker, the app says itself what it lacks.
  if (!found || sessionStorage.getItem(RELOADED_KEY) || !(await becomesActive(found))) return true;
  sessionStorage.setItem(RELOADED_KEY, "yes");
  window.location.reload();
  return false;
}

/** False when the worker gives up, because a file of the release did not arrive. */
async function becomesActive({
  active,
  installing,
  waiting,
}: ServiceWorkerRegistration): Promise<boolean> {
  const worker = active ?? waiting ?? installing;
  if (!worker || worker === active) return worker !== null;
  return new Promise((resolve) => {
    worker.addEventListener("statechange", () => {
      if (worker.state === "activating") resolve(true);
      if (worker.state === "redundant") resolve(false);
    });
  });
}
