import { useCallback } from "react";
import { afterStudyPackArrival } from "../../storage/packs/study-arrival";
import type { Read } from "./reading";
import { useRead } from "./use-read";

/** A `useRead` that stays "loading" while the study pack of a first visit is on its way. */
export function useStudyRead<Value>(read: () => Value | Promise<Value>): Read<Value> {
  return useRead(useCallback(() => afterStudyPackArrival(read), [read]));
}
