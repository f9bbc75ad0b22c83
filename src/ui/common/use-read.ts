import { useEffect, useMemo, useSyncExternalStore } from "react";
import { useStore } from "zustand";
import { appUi$ } from "../../core/state/app-ui";
import { getLibraryRevision, subscribeLibraryChanges } from "../../storage/library-changes";
import { type Read, startReading } from "./reading";

/**
 * The one way for a view to load. Keep `read` the same function (`useCallback`): a new one is a new
 * question, and begins as "loading" unless it answers without a promise.
 *
 *     const theme = useRead(useCallback(() => readThemeSync(slug) ?? readTheme(slug), [slug]));
 *
 * When a pack is installed or `revision` changes it reads again, and shows the old answer meanwhile.
 * The first read begins within the render, so it must change nothing.
 */
export function useRead<Value>(read: () => Value | Promise<Value>, revision = 0): Read<Value> {
  const { studyRevision, mapRevision } = useStore(appUi$, ({ contentPacks }) => contentPacks);
  const revisions = `${studyRevision} ${mapRevision} ${revision}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new revision is no new question.
  const reading = useMemo(() => startReading(read, revisions), [read]);
  useEffect(() => reading.setRevision(revisions), [reading, revisions]);
  return useStore(reading.read$);
}

/** The `revision` for reads of what a person has written. */
export function useLibraryRevision(): number {
  return useSyncExternalStore(subscribeLibraryChanges, getLibraryRevision);
}
