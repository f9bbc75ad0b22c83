const DATABASE_FULL = "database or disk is full";

/** What a failure says of itself, or the sentence for one that says nothing. */
export function messageOf(failure: unknown, fallback: string): string {
  const message = failure instanceof Error && failure.message;
  // The one message of SQLite that a person will meet.
  return message === DATABASE_FULL ? "The storage of this device is full." : message || fallback;
}
