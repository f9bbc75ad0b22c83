import { keyValueStore } from "../../platform/kv/kv";
import { createListeners } from "../listeners";

interface PreferenceDeclaration<Value> {
  readonly key: string;
  /** Null for a text that holds no such value. Texts are stored as they are, all else as JSON. */
  readonly parse: (stored: string) => Value | null;
  readonly fallback: Value;
  /** The store or the parser threw, and the fallback is taken. */
  readonly onReadFailure?: (error: unknown) => void;
  /**
   * With it, a value that could not be kept still holds for the run. Without it, `set` throws and
   * the value stays the one that is kept.
   */
  readonly onWriteFailure?: (error: unknown) => void;
}

/** A store: views follow it with `useStore`. */
export interface Preference<Value> {
  getState(): Value;
  getInitialState(): Value;
  subscribe(listener: (value: Value, previous: Value) => void): () => void;
  set(value: Value): void;
  /** What the next start would find. */
  readStored(): Value;
}

/** Nothing is read before the first use, so it may be declared before the platform is installed. */
export function createPreference<Value>(
  declaration: PreferenceDeclaration<Value>,
): Preference<Value> {
  const { key, parse, fallback, onReadFailure, onWriteFailure } = declaration;
  const listeners = createListeners<[Value, Value]>(`A listener of "${key}" failed:`);
  // By store, so that a test with a fresh platform starts afresh.
  const known = new WeakMap<object, { readonly value: Value }>();

  const readStored = (): Value => {
    try {
      const stored = keyValueStore.get().getString(key);
      return (stored ? parse(stored) : null) ?? fallback;
    } catch (error) {
      onReadFailure?.(error);
      return fallback;
    }
  };
  const getState = (): Value => {
    const entry = known.get(keyValueStore.get()) ?? { value: readStored() };
    known.set(keyValueStore.get(), entry);
    return entry.value;
  };
  const set = (value: Value): void => {
    const previous = getState();
    try {
      keyValueStore.get().set(key, typeof value === "string" ? value : JSON.stringify(value));
    } catch (error) {
      if (!onWriteFailure) throw error;
      onWriteFailure(error);
    }
    known.set(keyValueStore.get(), { value });
    if (!Object.is(value, previous)) listeners.notify(value, previous);
  };
  return { getState, getInitialState: getState, subscribe: listeners.add, set, readStored };
}

/** A parser for one of a few words. */
export function oneOf<const Word extends string>(...words: Word[]): (text: string) => Word | null {
  return (text) => words.find((word) => word === text) ?? null;
}
