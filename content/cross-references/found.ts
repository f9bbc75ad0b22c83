/** A passage that belongs beside another. */
export interface FoundReference {
  /**
   * OSIS verses of the passage that refers. The first one shows the reference, the others only when
   * they have none of their own.
   */
  readonly verses: readonly string[];
  /** OSIS range */
  readonly target: string;
  /** As readers are shown it, or the id under which the app names the publisher. */
  readonly source: string;
  /** The words of the first verse that lead to the other passage. */
  readonly anchorPhrase: string | null;
}

/** The range from the first of the verses to the last. */
export function toRange(verses: readonly string[]): string {
  const [first = ""] = verses;
  const last = verses.at(-1) ?? first;
  return first === last ? first : `${first}-${last}`;
}
