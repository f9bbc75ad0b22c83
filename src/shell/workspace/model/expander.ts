let current: (() => void) | null = null;

/** Returns its end, which leaves a later expander alone. */
export function registerWorkspaceShelfExpander(expander: () => void): () => void {
  current = expander;
  return () => {
    if (current === expander) current = null;
  };
}

/** False when no shelf holds the pinned note: open the note's own screen then. */
export function expandWorkspaceShelf(): boolean {
  if (!current) return false;
  current();
  return true;
}
