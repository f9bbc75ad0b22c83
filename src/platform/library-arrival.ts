// On a first visit the library takes most of a minute. What nobody misses until then leaves the connection to it
// and to whatever people tap.

// Without a page, as in a test, nobody announces it.
let announce = () => {};
const arrival =
  typeof document === "undefined"
    ? Promise.resolve()
    : new Promise<void>((resolve) => {
        announce = resolve;
      });

/** Resolves once the library is open, or could not be opened. */
export function afterLibraryArrival(): Promise<void> {
  return arrival;
}

/** For the code that has just opened it, or failed to. */
export function announceLibraryArrival(): void {
  announce();
}
