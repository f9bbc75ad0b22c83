import { useCallback } from "react";
import { readAfterStudyLookup } from "../../repositories/readiness";
import { isStudyContentDatabaseReady } from "../../storage/packs/activation";
import { afterStudyPackArrival } from "../../storage/packs/study-arrival";
import type { Read } from "./reading";
import { useRead, valueOfRead } from "./use-read";

/** A `useRead` that stays "loading" while the study pack of a first visit is on its way. */
export function useStudyRead<Value>(read: () => Value | Promise<Value>): Read<Value> {
  return useRead(useCallback(() => afterStudyPackArrival(read), [read]));
}

/** "missing": it could not be fetched, and is tried again when the person comes back to the app. */
export type StudyArrival = "here" | "coming" | "missing";

/** Whoever asks is waiting for the study pack, so it is fetched ahead of the background work. */
export function useStudyArrival(): StudyArrival {
  const lookup = useRead(lookForStudyPack);
  const arrival = useStudyRead(isStudyContentDatabaseReady);
  // At most starts it is installed, and only opens some moments later.
  if (lookup.kind === "loading" || valueOfRead(arrival)) return "here";
  return arrival.kind === "loading" ? "coming" : "missing";
}

const lookForStudyPack = () => readAfterStudyLookup(isStudyContentDatabaseReady);
