/** No answer came, or it broke off: the same request may succeed later. */
export class ConnectionError extends Error {}

export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
