const PATIENCE_MILLISECONDS = 15_000;

/**
 * Stops waiting for a transfer that brings nothing for a while. The transfer itself goes on, unseen:
 * what it completes is there for the next start.
 */
export function giveUpWhenStalled<Event, Result>(
  transfer: (onProgress: (event: Event) => void) => Promise<Result>,
  onProgress: (event: Event) => void,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    let givenUp = false;
    const giveUp = () => {
      givenUp = true;
      reject(new Error("The download has stalled."));
    };
    let timer = setTimeout(giveUp, PATIENCE_MILLISECONDS);
    const watched = transfer((event) => {
      if (givenUp) return;
      clearTimeout(timer);
      timer = setTimeout(giveUp, PATIENCE_MILLISECONDS);
      onProgress(event);
    });
    watched.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
