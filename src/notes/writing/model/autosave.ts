import { createStore } from "zustand/vanilla";
import { messageOf } from "../../../core/failure-message";

const PAUSE_MS = 260;

/** Writes the latest value at a pause in the typing. One that failed waits for the next try. */
export function createAutosave<Value>(write: (value: Value) => Promise<unknown>) {
  /** Why the last write failed. */
  const failure$ = createStore<string | null>(() => null);
  let waiting: { readonly value: Value } | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** True when nothing is left unsaved. */
  async function flush(): Promise<boolean> {
    clearTimeout(timer);
    const change = waiting;
    if (!change) return true;
    try {
      await write(change.value);
      if (waiting === change) waiting = null;
      failure$.setState(null);
      return true;
    } catch (failure) {
      failure$.setState(messageOf(failure, "Please try again."));
      return false;
    }
  }

  function change(value: Value): void {
    waiting = { value };
    clearTimeout(timer);
    timer = setTimeout(() => void flush(), PAUSE_MS);
  }

  return { failure$, change, flush };
}
