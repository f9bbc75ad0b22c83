import type { VerseRange } from "../../core/references/verse-selection";

/** The verses that a link is about, in the order given. The others fade for a moment. */
export type FocusRanges = readonly VerseRange[];

export const NO_FOCUS: FocusRanges = [];

/** `verses` ("3-5,9") wins over `verse` ("12") as long as any part of it makes sense. */
export function parseVerseFocusRanges(verse: string | null, verses: string | null): FocusRanges {
  const ranges = (verses ?? "").split(",").flatMap((piece) => {
    const [, start, end = start] = /^(\d+)(?:-(\d+))?$/.exec(piece.trim()) ?? [];
    return start === undefined ? [] : [normalizeVerseFocusRange(Number(start), Number(end))];
  });
  if (ranges.length > 0) return ranges;
  const single = Number.parseInt(verse ?? "", 10);
  return single >= 1 ? [{ start: single, end: single }] : NO_FOCUS;
}

export function normalizeVerseFocusRange(a: number, b: number): VerseRange {
  return { start: Math.max(1, Math.min(a, b)), end: Math.max(1, a, b) };
}

export function isVerseInAnyFocusRange(verse: number, ranges: FocusRanges): boolean {
  return ranges.some(({ start, end }) => start <= verse && verse <= end);
}

export function getPrimaryFocusVerse(ranges: FocusRanges): number | null {
  return ranges[0]?.start ?? null;
}
