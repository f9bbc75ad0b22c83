let last: Promise<unknown> = Promise.resolve();

/**
 * Backups, copies, restores and imports take turns: each needs a library that no other is halfway
 * through. A job that asks for a turn from within its own would wait for ever.
 */
export function runOneAtATime<Result>(job: () => Promise<Result>): Promise<Result> {
  const result = last.then(job);
  last = result.catch(() => {});
  return result;
}
