import { expect, it } from "vitest";
import { createScrollReadingModeState, reduceScrollReadingMode } from "./scroll-reading-mode";
import { createScrollReadingMode } from "./use-scroll-reading-mode";

it.each([
  [[300], false],
  [[10, 40], false],
  [[10, 40, 50], true],
  [[100, 120, 115, 135], false],
  [[100, 120, 115, 135, 139], true],
  [[100, 200, 189], true],
  [[100, 200, 189, 188], false],
  [[-40, 20], false],
  [Array.from({ length: 200 }, (_, step) => 100 + step * 0.4), false],
])("a drag over %# folds the rail or not", (offsets, compact) => {
  const state = offsets.reduce(reduceScrollReadingMode, createScrollReadingModeState());
  expect(state.compact).toBe(compact);
});

it("waits folded, folds again only under a finger, and never while locked", () => {
  const mode = createScrollReadingMode();
  expect(mode.state$.getState().compact).toBe(true);
  mode.expand();
  const at = (y: number) => ({ x: 0, y, width: 0, height: 0, contentWidth: 0, contentHeight: 0 });
  const drag = (from: number, to: number) => {
    mode.onScrollBeginDrag(at(from));
    mode.onScroll(at(to));
    mode.onScrollEndDrag(at(to));
  };
  drag(100, 105);
  mode.onScroll(at(900));
  expect(mode.state$.getState().compact).toBe(false);
  drag(900, 930);
  expect(mode.state$.getState().compact).toBe(true);
  mode.setLocked(true);
  drag(930, 990);
  expect(mode.state$.getState().compact).toBe(false);
});
