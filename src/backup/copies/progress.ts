import { createStore } from "zustand/vanilla";
import type { JobProgress } from "../../platform/sqlite/types";

type OnProgress = (progress: JobProgress) => void;

/** How much of the present replacement of the library is done: from 0 to 1. */
export const replacedShare$ = createStore<number>(() => 0);

/** For the step that takes the whole from one share to the next. */
export function reportStep(from: number, to: number): OnProgress {
  replacedShare$.setState(from);
  return ({ done, total }) => replacedShare$.setState(from + ((to - from) * done) / total);
}
