/** Items by key, keys and items in the order in which they came. */
export function groupBy<T, K>(items: Iterable<T>, keyOf: (item: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

/** A record keyed by verse number; numeric keys are written out in ascending order by themselves. */
export type ByVerse<T> = Record<string, T>;

export function toVerseRecord<T>(byVerse: Iterable<readonly [number, T]>): ByVerse<T> {
  return Object.fromEntries(byVerse);
}
