import { isMissingTableError } from "../study-query";

/** For a library without its search tables, or an engine without full-text search. */
export function withoutSearchIndex<T>(read: () => T, none: T): T {
  try {
    return read();
  } catch (error) {
    const lacksModule = error instanceof Error && /no such module/i.test(error.message);
    if (lacksModule || isMissingTableError(error)) return none;
    throw error;
  }
}
