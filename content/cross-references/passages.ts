import { truncateText } from "../../src/core/text";
import type { Bible } from "../pipeline/types";

const LONGEST_TEXT = 320;

export interface PassageReader {
  /** Whether both ends of the range exist, in their order. */
  has(range: string): boolean;
  overlap(range: string, other: string): boolean;
  textOf(range: string): string;
}

/** Answers questions about passages that are given as OSIS ranges. */
export function createPassageReader(bible: Pick<Bible, "verses">): PassageReader {
  const verses = [...bible.verses.values()];
  const places = new Map(verses.map((verse, place) => [verse.osis, place]));
  const endsOf = (range: string): readonly [number, number] | null => {
    const [first = "", last = first] = range.split("-");
    const start = places.get(first);
    const end = places.get(last);
    return start === undefined || end === undefined || end < start ? null : [start, end];
  };
  return {
    has: (range) => endsOf(range) !== null,
    overlap(range, other) {
      const a = endsOf(range);
      const b = endsOf(other);
      return a !== null && b !== null && a[0] <= b[1] && b[0] <= a[1];
    },
    textOf(range) {
      const [start, end] = endsOf(range) ?? [0, -1];
      // More verses than this can't show: the text is cut.
      const shown = verses.slice(start, Math.min(end + 1, start + 12));
      return truncateText(shown.map((verse) => verse.text).join(" "), LONGEST_TEXT);
    },
  };
}
