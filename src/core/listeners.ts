interface Listeners<Args extends readonly unknown[]> {
  /** Returns its remover. */
  add(listener: (...args: Args) => void): () => void;
  notify(...args: Args): void;
}

/**
 * For news of what has already happened. A listener that throws is logged with the warning: the
 * others still hear, and whoever brought the news does not fail.
 */
export function createListeners<Args extends readonly unknown[] = []>(
  warning: string,
): Listeners<Args> {
  const listeners = new Set<(...args: Args) => void>();
  return {
    add(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    notify(...args) {
      for (const listener of listeners) {
        try {
          listener(...args);
        } catch (error) {
          console.warn(warning, error);
        }
      }
    },
  };
}
