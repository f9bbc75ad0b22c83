import { expect, it } from "vitest";
import { measureScroll, turnAtEnds } from "./scroll-metrics";

it.each([
  { overflow: 4, scrollTop: 4, hasScroll: false, progress: 0 },
  { overflow: 5, scrollTop: 0, hasScroll: true, progress: 0 },
  { overflow: 200, scrollTop: 50, hasScroll: true, progress: 0.25 },
  { overflow: 200, scrollTop: 230, hasScroll: true, progress: 1 },
  { overflow: 200, scrollTop: -30, hasScroll: true, progress: 0 },
])("measures $scrollTop of $overflow pixels", ({ overflow, scrollTop, ...metrics }) => {
  const box = { scrollTop, clientHeight: 300, scrollHeight: 300 + overflow };
  expect(measureScroll(box)).toEqual(metrics);
});

it("pages down to the end and from there up to the start", () => {
  const place = (scrollTop: number) => ({ scrollTop, clientHeight: 300, scrollHeight: 900 });
  expect(turnAtEnds(place(0), -1)).toBe(1);
  expect(turnAtEnds(place(252), 1)).toBe(1);
  expect(turnAtEnds(place(599.5), 1)).toBe(-1);
  expect(turnAtEnds(place(347), -1)).toBe(-1);
});
