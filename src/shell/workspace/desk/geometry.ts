import { WORKSPACE_DESK_GAP } from "../../../ui/sheets/workspace-shelf-ui";

export const DESK_MARGIN_WIDTH = 440;
/** Between the slots, and around them. */
export const DESK_MARGIN_GAP = WORKSPACE_DESK_GAP;
export const DESK_SLOT_CORNER_RADIUS = 24;
export const DESK_SLOT_HEAD_HEIGHT = 52;

export function getDeskMarginFootInset(bottomInset: number, keyboardHeight = 0): number {
  return Math.max(bottomInset, keyboardHeight + DESK_MARGIN_GAP);
}

export function getDeskMarginOccupiedWidth(width = DESK_MARGIN_WIDTH, rightInset = 0): number {
  return width + DESK_MARGIN_GAP + rightInset;
}

export function resolveDeskMarginReserve(occupied: boolean, reserve = DESK_MARGIN_WIDTH): number {
  return occupied ? reserve : 0;
}
