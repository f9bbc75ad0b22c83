import { useEffect } from "react";
import { useStore } from "zustand";
import { showAlert } from "../../platform/system/alerts";
import { flushWords, saveFailures$ } from "./model/autosave";

/** Writes what waits when the screen is left. Answers why the last save failed. */
export function useAutosave(recordId: string): string | null {
  useEffect(() => () => void saveOnLeaving(recordId), [recordId]);
  return useStore(saveFailures$, (failures) => failures.get(recordId) ?? null);
}

async function saveOnLeaving(recordId: string): Promise<void> {
  if (await flushWords(recordId)) return;
  const reason = saveFailures$.getState().get(recordId);
  showAlert({
    title: "Could not save.",
    message: `${reason}\n\nYour words are still there when you open it again.`,
  });
}
