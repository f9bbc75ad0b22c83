// What the manifest asks for, and what a browser that lacks it gives instead.
const OWN_WINDOW = "(display-mode: standalone), (display-mode: minimal-ui)";

/** Whether the app stands in the window of its own that installing it brings, not in a browser's tab. */
export function isOwnWindow(): boolean {
  return globalThis.matchMedia?.(OWN_WINDOW).matches ?? false;
}
