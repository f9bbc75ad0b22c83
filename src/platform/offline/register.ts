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
  if (window.crossOriginIsolated || sessionStorage.getItem(RELOADED_KEY)) return true;
  if (!(await registration)) return true;
  sessionStorage.setItem(RELOADED_KEY, "yes");
  await navigator.serviceWorker.ready;
  window.location.reload();
  return false;
}
