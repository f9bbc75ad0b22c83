/** What a browser tells of the part of the page that can be seen. */
interface VisiblePart {
  /** Height of the layout viewport, which a keyboard does not change. */
  readonly layoutHeight: number;
  readonly top: number;
  readonly height: number;
  readonly scale: number;
}

// Lower than any keyboard: browser bars that come and go, and bars for passwords.
const LEAST_HEIGHT = 80;

export function keyboardHeightOf({ layoutHeight, top, height, scale }: VisiblePart): number {
  // Zoomed in with two fingers, the page sees less of itself without any keyboard.
  if (scale > 1.01) return 0;
  const covered = layoutHeight - (top + height);
  return covered < LEAST_HEIGHT ? 0 : covered;
}
