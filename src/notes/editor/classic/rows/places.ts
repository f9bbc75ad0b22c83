import type { Style } from "../../../../platform/view/types";

/**
 * Each block has two rows of one grid: its text, and below it the opened verses and the gap. The
 * field comes last in the page and never moves there, which would cost it the focus. It stands in a
 * second column that is drawn over the first, so that the blocks need no numbers of their own.
 */
export const BLOCK_GRID: Style = { display: "grid", gridTemplateColumns: "100% 100%" };
export const IN_BLOCK_COLUMN: Style = { gridColumn: 1 };

export function fieldPlace(blockIndex: number): Style {
  return { gridColumn: 2, gridRow: 2 * blockIndex + 1, left: "-100%" };
}
