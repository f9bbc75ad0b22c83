import { expect, test } from "vitest";
import { checkSummaries } from "./summaries";

const check = (...texts: string[]) =>
  checkSummaries(texts.map((text, index) => ({ place: `Job ${index + 1}`, text })));

test("every chapter has whole sentences of its own", () => {
  expect(check("Job loses all.", "He asks, “Why?”", "Three friends come.")).toEqual([]);
  expect(check("", "Job sits in", "In this chapter he speaks.", "He waits.", "He waits.")).toEqual([
    "Job 1 has no summary.",
    "The summary of Job 2 breaks off.",
    'The summary of Job 3 says "this chapter".',
    "Job 4 and Job 5 have the same summary.",
  ]);
  const alike = Array.from({ length: 13 }, (_, index) => `Job says ${index}.`);
  expect(check(...alike)).toEqual(['13 summaries begin with "Job says".']);
});
