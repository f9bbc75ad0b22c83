/** What sets the two classic engines apart, both only in the block that is being written. */
export interface ClassicEngine {
  readonly showsReferences: "as-typed" | "as-read";
  /** What Bold and Italic change at a bare caret. */
  readonly caretStyles: "whole-block" | "next-text";
}

export const CLASSIC_ENGINES = {
  default: { showsReferences: "as-typed", caretStyles: "whole-block" },
  enriched: { showsReferences: "as-read", caretStyles: "next-text" },
} as const satisfies Readonly<Record<string, ClassicEngine>>;
