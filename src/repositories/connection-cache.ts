import type { Database } from "../platform/sqlite/types";

/**
 * What was learnt from one connection, such as its tables or the payloads parsed last. A new pack
 * comes with a new connection and so starts afresh.
 */
export function createConnectionCache<T extends object>(
  create: () => T,
): (connection: Database) => T {
  const entries = new WeakMap<Database, T>();
  return (connection) => {
    const known = entries.get(connection);
    if (known) return known;
    const entry = create();
    entries.set(connection, entry);
    return entry;
  };
}

/** Answers again from the last few results. What fails is not kept. */
type RecentResults<T> = (key: string, read: () => T) => T;

export function createRecentResults<T>(limit: number): RecentResults<T> {
  const results = new Map<string, T>();
  return (key, read) => {
    const known = results.get(key);
    const result = known === undefined ? read() : known;
    // A map keeps the order of insertion: the first key is the one not asked for the longest.
    results.delete(key);
    results.set(key, result);
    if (results.size > limit) results.delete(results.keys().next().value ?? "");
    return result;
  };
}
