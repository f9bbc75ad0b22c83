/** What a failure says of itself, or the sentence for one that says nothing. */
export function messageOf(failure: unknown, fallback: string): string {
  return (failure instanceof Error && failure.message) || fallback;
}
