import type { Bible } from "../pipeline/types";

/**
 * Our tables quote, correct and deny the very words of this text. What they say of people, places and events
 * holds with any other, but not that its words are there.
 */
export function isBerean({ sourceId }: Pick<Bible, "sourceId">): boolean {
  return sourceId === "bsb";
}
